import { logPost } from '../../network/remoteLog';
import { appPlatform } from '../../platform/device/appPlatform';
import { askForReview } from '../../platform/device/storeReview';

/** Lets Android's store ask for a review, where it can; the support team's log learns what it was after. */
export async function requestInAppReview(text: string): Promise<void> {
  if (appPlatform() === 'android') await askForReview();
  logPost(text);
}
