import { joinUnderway } from '../../core/joinUnderway';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { accepted } from '../../network/accepted';
import { type Answer, isSuccess } from '../../network/answer';
import type { Call } from '../../network/client';
import { postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asFilled, asText, type Reader, recordOf } from '../../network/readAnswer';

/** The texts that everyone gets, as the phone has kept them. */
export const readTexts = recordOf({
  tkb: asText,
  tkbInfo: asText,
  tncHTML: asText,
  tncTitle: asText,
  attentionHTML: asText,
  attentionTitle: asText,
  policyHTML: asText,
  policyTitle: asText,
  whatispinHTML: asText,
});

/**
 * Asks for such a text, without a word: nobody waits for it, and the page that shows it can ask again. Without an
 * answer the old text stays. Who asks meanwhile waits for the same one, and may tell a refusal. In most of these requests
 * guests have a name, too, which is empty.
 */
function loader<Sent>(
  endpoint: Endpoint<'none'>,
  reads: Reader<Sent>,
  take: (sent: Sent) => void,
  fields: Call['fields'] = { username: '' },
) {
  return joinUnderway(async (): Promise<Answer> => {
    const answer = await postAPIBackground(endpoint, { reads, fields });
    if (isSuccess(answer)) take(answer.value);
    return answer;
  });
}

/** A server may have none. */
const readPage = recordOf({ content: asText, title: asText });

export const getTNCHTML = loader(Endpoints.TNC_HTML, readPage, ({ content, title }) => {
  if (!content) return;
  informationStoreBorrower.tncHTML = content;
  informationStoreBorrower.tncTitle = title;
});

export const getprivacyHTML = loader(Endpoints.PRIVACY_HTML, readPage, ({ content, title }) => {
  if (!content) return;
  informationStoreBorrower.policyHTML = content;
  informationStoreBorrower.policyTitle = title;
});

export const getattHTML = loader(Endpoints.ATT_HTML, readPage, ({ content, title }) => {
  if (!content) return;
  informationStoreBorrower.attentionHTML = content;
  informationStoreBorrower.attentionTitle = title;
});

/** What everybody agrees to at the first start: a success once the server has answered for the terms and the policy. */
export async function loadTerms(): Promise<Answer> {
  const answers = await Promise.all([getTNCHTML(), getprivacyHTML()]);
  const lost = answers.find(answer => answer.kind === 'none' && answer.reason !== 'notFound');
  return lost ?? answers.find(isSuccess) ?? answers[0];
}

/** The address of the page that explains the PIN. */
export const getLinkPinInfo = loader(
  Endpoints.GET_URL_WHAT_IS_PIN,
  recordOf({ whatIsPinId: asFilled }),
  ({ whatIsPinId }) => {
    informationStoreBorrower.whatispinHTML = whatIsPinId;
  },
);

/** The repayment success rate and its explanation. */
export const getDataTKB = loader(
  Endpoints.DASHBOARD_TKB,
  recordOf({ TKB: asFilled, messageTkb: asText }),
  ({ TKB, messageTkb }) => {
    informationStoreBorrower.tkb = TKB;
    informationStoreBorrower.tkbInfo = messageTkb;
  },
  {},
);

/** What each home loads: the policies may have changed; of the success rate once a start is enough. */
export const loadServerTexts = () =>
  Promise.all([
    ...[getTNCHTML, getattHTML, getprivacyHTML].map(async load => accepted(await load())),
    informationStoreBorrower.tkb ?? getDataTKB(),
  ]);
