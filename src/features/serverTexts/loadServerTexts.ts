import { joinUnderway } from '../../core/joinUnderway';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import type { RealAnswer } from '../../network/answer';
import { postAPI, postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asText } from '../../network/readAnswer';

/** Asks for a text that everyone gets; a refusal is shown and leaves the old text. Who asks meanwhile waits for the same answer. */
function loader(endpoint: Endpoint, take: (callback: RealAnswer['callback']) => void) {
  /** The client decides whether a missing connection is told. */
  return joinUnderway(async (client: typeof postAPI = postAPI): Promise<void> => {
    const answer = await client(endpoint);
    if (answer.kind === 'none') return;
    if (answer.status === 'SUCCESS') take(answer.callback);
    else CustomAlert(answer.message);
  });
}

export const getTNCHTML = loader(Endpoints.TNC_HTML, ({ content, title }) => {
  informationStoreBorrower.tncHTML = asText(content);
  informationStoreBorrower.tncTitle = asText(title);
});

export const getprivacyHTML = loader(Endpoints.PRIVACY_HTML, ({ content, title }) => {
  informationStoreBorrower.policyHTML = asText(content);
  informationStoreBorrower.policyTitle = asText(title);
});

export const getattHTML = loader(Endpoints.ATT_HTML, ({ content, title }) => {
  informationStoreBorrower.attentionHTML = asText(content);
  informationStoreBorrower.attentionTitle = asText(title);
});

/** The address of the page that explains the PIN. */
export const getLinkPinInfo = loader(Endpoints.GET_URL_WHAT_IS_PIN, ({ whatIsPinId }) => {
  informationStoreBorrower.whatispinHTML = asText(whatIsPinId);
});

/** The repayment success rate and its explanation. */
export const getDataTKB = loader(Endpoints.DASHBOARD_TKB, ({ TKB, messageTkb }) => {
  informationStoreBorrower.tkb = asText(TKB);
  informationStoreBorrower.tkbInfo = asText(messageTkb);
});

/**
 * Loads those that the app's start didn't get; they are the same for everyone, so once is enough. Nobody waits for
 * them here, so a missing connection isn't told.
 */
export async function loadMissingTexts(): Promise<void> {
  const { tncHTML, attentionHTML, policyHTML, tkb } = informationStoreBorrower;
  await Promise.all([
    tncHTML || getTNCHTML(postAPIBackground),
    attentionHTML || getattHTML(postAPIBackground),
    policyHTML || getprivacyHTML(postAPIBackground),
    tkb ?? getDataTKB(postAPIBackground),
  ]);
}
