import { loadFromOffline, OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { isSuccess } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asRecords, asText } from '../../network/readAnswer';
import { type ContactChannel, helpSupportStore } from './helpSupportStore';

const TIME_LIMIT = 5000;

/**
 * Quiet, as people come here from the message that the server can't be reached: another one of those would
 * lead them in a circle.
 */
async function ask(endpoint: Endpoint, keep: (callback: Record<string, unknown>) => void): Promise<void> {
  const answer = await postAPIBackground(endpoint, { timeLimit: TIME_LIMIT });
  if (isSuccess(answer)) {
    keep(answer.callback);
    void saveToOffline(OfflineStoreKeys.HELP_AND_SUPPORT_STORE_CONST, helpSupportStore);
  } else if (answer.kind === 'answer') CustomAlert(answer.message);
}

const readChannel = (row: Record<string, unknown>): ContactChannel => ({
  iconType: asText(row.iconType),
  id: asText(row.id),
  schemaUrl: asText(row.schemaUrl),
  imageIcon: asText(row.imageIcon),
});

/** Shows what was stored, then what the server says now. */
export async function loadContacts(): Promise<void> {
  await loadFromOffline([OfflineStoreKeys.HELP_AND_SUPPORT_STORE_CONST], [helpSupportStore]);
  await Promise.all([
    ask(Endpoints.CONTACT_US, ({ email }) => {
      helpSupportStore.email = asText(email) || helpSupportStore.email;
    }),
    ask(Endpoints.CONTACT_USV2, ({ contactUsList }) => {
      helpSupportStore.contact_us2 = asRecords(contactUsList).map(readChannel);
    }),
  ]);
}
