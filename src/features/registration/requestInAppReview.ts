import { logPost } from '../../network/remoteLog';
import { askForReview } from '../../platform/storeReview';

/** Lets the store ask for a review, where it can; the support team's log learns what it was after. */
export async function requestInAppReview(text: string): Promise<void> {
  if (await askForReview()) logPost(text);
}
