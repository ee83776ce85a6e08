/*
 * Answers signed-in users who look up, save or check the documents of their registration. Three
 * builders each take a document set and return a handler, and the table binds them to the
 * endpoints of the cash loan, the paylater and the credit card, so the three sets share one
 * behaviour. The rules about the documents themselves stay in registration/documents.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asRecord } from '../../src/network/readAnswer';
import { type Area, type Handler, signedIn } from '../area';
import { areDocumentsComplete, type DocumentSet, describeDocuments, saveDocument } from '../registration/documents';
import { refusal, reply } from '../reply';

const list = (set: DocumentSet): Handler =>
  signedIn(filing => reply({ data: { personalDocumentsGroupByCategory: describeDocuments(set, filing) } }));

const save = (set: DocumentSet): Handler =>
  signedIn(({ account, world, data }) => {
    const sent = asRecord(data.documents);
    const refused = saveDocument(set, sent, { account, world });
    if (refused) return refusal(refused);
    // Recorded after the refusal check, so a refused document leaves no effect behind.
    world.effects.push({ kind: 'documentSaved', telephone: account.telephone, category: sent.category });
    return reply({ responseMessage: 'Dokumen berhasil disimpan.' });
  });

const check = (set: DocumentSet): Handler =>
  signedIn(filing => (areDocumentsComplete(set, filing) ? reply() : refusal('Lengkapi semua dokumen wajib.')));

export const documents: Area = {
  [E.UPL_PERSONAL_PHOTOS_DOCUMENTS]: list('cashLoan'),
  [E.UPL_PERSONAL_SAVE_DOCUMENTS]: save('cashLoan'),
  [E.UPL_PERSONAL_CHECK_PHOTOS_DOCUMENTS]: check('cashLoan'),

  [E.PAYLATER_PERSONAL_PHOTOS_DOCUMENTS2]: list('paylater'),
  [E.PAYLATER_PERSONAL_SAVE_PHOTOS_DOCUMENTS]: save('paylater'),
  [E.PAYLATER_PERSONAL_CHECK_PHOTOS_DOCUMENTS]: check('paylater'),

  [E.SHOW_CREDITCARD_DATA_PAYLATER]: list('creditCard'),
  [E.SAVE_CREDITCARD_DATA_PAYLATER]: save('creditCard'),
  [E.IS_VALID_CREDITCARD_DATA_PAYLATER]: check('creditCard'),
};
