import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { refreshInbox } from '../../../features/inbox/inbox';
import { refreshUserInfo } from '../../../features/serverData/refreshUserInfo';
import {
  netcoreLoginUser,
  netcoreTrackEvent,
  netcoreUpdateUserProfile,
} from '../../../network/analytics/netcoreEvents';
import { isSuccess } from '../../../network/answer';
import { loadImageURL } from '../../../network/fileLinks';

/** The profile photo, for the account drawer. 1 and nothing mean that there is none. */
async function getProfilePicture(): Promise<void> {
  const { profilPhotoId } = informationStoreBorrower;
  if (profilPhotoId === null || ['', '1'].includes(String(profilPhotoId))) return;
  informationStoreBorrower.imageURL = await loadImageURL(profilPhotoId);
}

/** Loads who the borrower is, for the whole app. */
export async function dashboardBorrowerUserInfo(): Promise<void> {
  if (!isSuccess(await refreshUserInfo())) return;
  // The footer counts them now; whoever taps it, on a slow line too, finds them there.
  if (informationStoreBorrower.totalUnreadMessage) void refreshInbox();
  await getProfilePicture();
  netcoreUpdateUserProfile();
  netcoreLoginUser();
  const { name, email, responseStatus } = informationStoreBorrower;
  netcoreTrackEvent('on dashboard', name, email, responseStatus);
}
