import { tell } from '../../core/dialogs';
import { gates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { settings } from '../../core/settings';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { t } from '../../i18n/t';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asRecord, asText } from '../../network/readAnswer';
import { launchLink, onLink } from '../../platform/links/links';
import { isOwnPage } from './isOwnPage';

/** How long a link waits for the prefix, in milliseconds; the client may try twice. */
const PREFIX_TIME = 5_000;

/** Where the service's own pages for a forgotten PIN begin. */
async function loadPrefix(): Promise<string> {
  const answer = await postAPIEncryptBackgroundV2(Endpoints.GET_URL_FORGOT_PASS, { timeLimit: PREFIX_TIME });
  const prefix = isSuccess(answer) ? asText(asRecord(answer.data).url) : '';
  if (prefix) borrowerGlobalStore.prefixUrl = prefix;
  return prefix;
}

/** Opens a link if it leads to one of these pages, and no other; says whether it did. */
async function openResetPage(link: string): Promise<boolean> {
  const plainOrigin = settings.isRelease ? undefined : settings.origin;
  const prefix = borrowerGlobalStore.prefixUrl ?? (await loadPrefix());
  if (!isOwnPage(link, prefix, plainOrigin)) return false;
  // Who was away for long is locked first. The page holds nothing of his, and lies over the lock.
  gates.checkOfflineSession();
  borrowerGlobalStore.WebviewPageUrl = link;
  NavigationService.navigate('WebviewPage');
  return true;
}

/** Opens the link that started the app, if it is one of ours. */
export async function openLaunchLink(): Promise<boolean> {
  const link = await launchLink();
  if (link) return openResetPage(link);
  // For links to come; nobody waits for it.
  void loadPrefix();
  return false;
}

/** Links that reach the running app, as that of a mail to which the borrower went from the PIN lock. */
export const followLinks = () =>
  onLink(async link => {
    const isOpen = await openResetPage(link);
    const isUnknown = !isOpen && !borrowerGlobalStore.prefixUrl;
    if (isUnknown && link.startsWith(`${settings.origin}/`)) tell(t('page_load_failed_text'));
  });
