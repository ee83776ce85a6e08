import { loadFromOffline, OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { accepted } from '../../network/accepted';
import { postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asFilled, asPictureData, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';
import { type ContactChannel, helpSupportStore } from './helpSupportStore';

const TIME_LIMIT = 5000;

/**
 * Quiet, as people come here from the message that the server can't be reached: another one of those would
 * lead them in a circle.
 */
async function ask<Sent>(endpoint: Endpoint<'none'>, reads: Reader<Sent>, keep: (sent: Sent) => void): Promise<void> {
  const answer = accepted(await postAPIBackground(endpoint, { timeLimit: TIME_LIMIT, reads }));
  if (!answer) return;
  keep(answer.value);
  void saveToOffline(OfflineStoreKeys.HELP_AND_SUPPORT_STORE_CONST, helpSupportStore);
}

const readChannel = recordOf<ContactChannel>({
  iconType: asText,
  id: asFilled,
  schemaUrl: asText,
  imageIcon: sent => asPictureData(sent) ?? '',
});

/** There is always a way to reach the service: a list without any is none. */
const readChannels: Reader<ContactChannel[]> = sent => {
  const channels = listOf(readChannel)(sent);
  return channels?.length ? channels : undefined;
};

const readKept = recordOf({ email: asFilled, contact_us2: readChannels });

export const contactUsAPI = () =>
  ask(Endpoints.CONTACT_US, recordOf({ email: asFilled }), ({ email }) => {
    helpSupportStore.email = email;
  });

const contactUsAPI2 = () =>
  ask(Endpoints.CONTACT_USV2, recordOf({ contactUsList: readChannels }), ({ contactUsList }) => {
    helpSupportStore.contact_us2 = contactUsList;
  });

/** Shows what was stored, then what the server says now. */
export async function loadContacts(): Promise<void> {
  Object.assign(helpSupportStore, readKept(await loadFromOffline(OfflineStoreKeys.HELP_AND_SUPPORT_STORE_CONST)));
  await Promise.all([contactUsAPI(), contactUsAPI2()]);
}
