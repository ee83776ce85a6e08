import { RouterDirector } from '../../core/navigation/RouterDirector';
import { settings } from '../../core/settings';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asRecord, asText } from '../../network/readAnswer';
import { launchLink } from '../../platform/links';
import { isOwnPage } from './isOwnPage';

/** How long the start waits for the prefix, in milliseconds; the client may try twice. */
const PREFIX_TIME = 5_000;

/** Where the service's own pages for a forgotten PIN begin. */
async function loadPrefix(): Promise<string> {
  const answer = await postAPIEncryptBackgroundV2(Endpoints.GET_URL_FORGOT_PASS, { timeLimit: PREFIX_TIME });
  const prefix = isSuccess(answer) ? asText(asRecord(answer.data).url) : '';
  if (prefix) borrowerGlobalStore.prefixUrl = prefix;
  return prefix;
}

/** Opens the link that started the app, if it leads to one of our own pages; says whether it did. */
export async function openLaunchLink(): Promise<boolean> {
  const link = await launchLink().catch(() => null);
  // Without a link nobody has to wait for the prefix.
  if (!link) return false;
  const plainOrigin = settings.isRelease ? undefined : settings.origin;
  if (!isOwnPage(link, await loadPrefix(), plainOrigin)) return false;
  borrowerGlobalStore.WebviewPageUrl = link;
  RouterDirector('WEBVIEW_PAGE');
  return true;
}
