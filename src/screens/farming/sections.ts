/*
 * Binds the shared registration sections to the endpoints of the farming products, pairing a
 * client call with an endpoint for loading and for saving. The personal and business sections
 * spread a shared base and then replace parts of it, while bank and contacts hand their settings
 * to their own builders. Apart from these, checkProvider asks the server about lenders and writes
 * the result onto the product in progress, the same shared object from which withLoanProduct takes
 * the id it sends.
 */
import { productInProgress } from '../../core/productInProgress';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import {
  bankSection,
  businessData,
  type Conversion,
  createContacts,
  createSection,
  day,
  npwp,
  personalData,
  withProduct,
  withUsername,
} from '../../features/registration';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asId, asNumber, asText, listOf, recordOf } from '../../network/readAnswer';

/** The sections of the farming products. The server keeps those of each product apart. */

/** Sent as a number, in which 0 also stands for none. */
const count: Conversion = { read: sent => (asNumber(sent) ? asText(sent) : ''), write: (typed: string) => typed };

/**
 * Order matters here: what follows a spread replaces the key of the same name. The shared rows are
 * spread again inside rows, because a plain rows object would drop them all. A row with load and
 * save is read under one name and written under another, as educationLevel and educationLevelId. A
 * sent 0 for jumlahTanggungan reads as empty text, while a sent 3 goes through asText.
 */
export const personal = createSection({
  ...personalData,
  rows: {
    ...personalData.rows,
    education: { load: 'educationLevel', save: 'educationLevelId', id: 'educationVal' },
    motherName: 'motherMaidenName',
    namaPasangan: 'namaPasangan',
    nikPasangan: 'nikPasangan',
    dateOfPasanganSelectedMillis: { load: 'tglLahirPasangan', save: 'tglLahirPasangan', as: day },
    // The server's own spelling.
    jumlahTanggungan: { load: 'jmlTanggungan', save: 'jmlhTanggungan', as: count },
  },
  locks: ['placeOfBirth', 'namaPasangan', 'nikPasangan', 'dateOfPasanganSelectedMillis', 'jumlahTanggungan'],
  load: [postAPIEncrypt, Endpoints.SHOW_PERSONAL_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_PERSONAL_AGRICULTURE_DATA],
});

export const business = createSection({
  ...businessData,
  rows: { ...businessData.rows, npwpUsaha: { load: 'noNpwp', save: 'noNpwp', as: npwp } },
  load: [postAPIEncrypt, Endpoints.SHOW_BUSINESS_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_BUSINESS_AGRICULTURE_DATA],
  // A function, so the username and product are looked up when it is called and not once when the
  // module loads.
  sends: () => ({ ...withUsername(), ...withProduct() }),
});

export const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  sends: withUsername,
});

export const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncrypt, Endpoints.SHOW_FAMILY_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_FAMILY_AGRICULTURE_DATA],
  least: 1,
  most: 100,
  removesAny: true,
});

/** How the calls for a limit or a loan name the product and the borrower. */
export const withLoanProduct = () => ({
  loanProductId: productInProgress().id,
  ...withUsername(),
});

const readProviders = recordOf({ data: listOf(recordOf({ providerId: asId })) });

/** Learns who lends to this borrower; 0 stands for nobody in particular. */
export async function checkProvider() {
  const answer = await postAPIEncryptBackground(Endpoints.CHECK_PROVIDER, {
    data: withLoanProduct(),
    reads: readProviders,
  });
  // A failed answer and an empty list both leave provider undefined; of several providers only the
  // first counts.
  const [provider] = isSuccess(answer) ? answer.value.data : [];
  // Written after a failure too, so that an id from an earlier check doesn't linger: a first entry
  // with providerId 7 stores 7, an empty list stores 0.
  productInProgress().providerId = provider?.providerId ?? 0;
  // The caller needs the answer itself to tell a failed check from a borrower without a provider,
  // since both store 0.
  return answer;
}
