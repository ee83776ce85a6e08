import { productInProgress } from '../../core/productInProgress';
import type { ServerId } from '../../core/received';
import { dataCreditCardStore } from '../../core/stores/dataCreditCardStore';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { newestPhotos } from '../../features/capture/newestPhoto';
import type { PhotoKind } from '../../features/capture/PhotoSlot';
import { type Costs, moneyIfKnown, phrase, quoteOf } from '../../features/loans';
import { accepted } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asAmount, asId, asText, type Reader, recordOf, unlessMissing } from '../../network/readAnswer';

/** What the costs belong to. */
export interface Wish {
  /** Digits alone. */
  amount: string;
  /** "" for none. */
  promoCode: string;
}

const productId = () => productInProgress().id;

export interface Known {
  /** What may still be borrowed. */
  limit: number | null;
  /** The invoice that the server keeps, "" for none. The form doesn't wait for it. */
  keptInvoice: Promise<ServerId>;
}

const askLimit = () =>
  postAPIEncryptBackground(Endpoints.CHECK_PLAFON_PAYLATER, {
    data: { loanProductId: productId() },
    reads: unlessMissing(recordOf({ amount: asAmount })),
  });

/** The limit as it is now, without a word about failing. */
export async function limitNow(): Promise<number | undefined> {
  const limit = await askLimit();
  return isSuccess(limit) ? (limit.value.amount ?? undefined) : undefined;
}

/** What the form starts from. A refused limit is told and stays open, as the application doesn't need it. */
export async function loadKnown(): Promise<Known | undefined> {
  const keptInvoice = loadInvoice();
  const limit = await askLimit();
  return limit.kind === 'none' ? undefined : { limit: accepted(limit)?.value.amount ?? null, keptInvoice };
}

async function loadInvoice(): Promise<ServerId> {
  const kept = await postAPIEncryptBackground(Endpoints.SHOW_INVOICE_PHOTO, {
    data: { productId: productId(), invoicePicId: '' },
    reads: recordOf({ invoicePicId: asId }),
  });
  const newestOf = await newestPhotos();
  // The server may not have heard of the last one.
  const id = isSuccess(kept) ? newestOf(kept.value.invoicePicId) : null;
  return id === null || isSpent(id) ? '' : id;
}

/** A new application doesn't begin with the invoice of one that was filed, or may have been. */
export function dropSpentInvoice() {
  if (isSpent()) dataCreditCardStore.idFotoInvoice = '';
}

const isSpent = (id = dataCreditCardStore.idFotoInvoice) =>
  hasPhotoId(id) && String(id) === String(dataCreditCardStore.spentInvoice);

export const invoice: PhotoKind = {
  name: 'INVOICE',
  title: 'paylater_invoice',
  guide: 'paper',
  contentType: 'image/png',
  isSpent: () => isSpent(),
  async keeps({ kind: _, id: uploadFileId, ...stored }) {
    // For the next visit: the application names the photo itself. But coming after that it would be the next one's.
    await postAPIEncryptBackground(Endpoints.INSERT_IMAGE_INVOICE, {
      data: { uploadFileId, ...stored, fileName: `INVOICE ${new Date()}.jpg` },
    });
    return undefined;
  },
};

const readFigures = recordOf({
  Tenor: asText,
  Cicilan_per_bulan: asAmount,
  Tanggal_jatuh_Tempo_tiap_bulan: asText,
  Uang_yang_diterima: asAmount,
});

const readCosts: Reader<Costs> = sent => {
  const found = readFigures(sent);
  return (
    found && {
      received: moneyIfKnown(found.Uang_yang_diterima),
      tenor: phrase(found.Tenor),
      instalment: moneyIfKnown(found.Cicilan_per_bulan),
      billingDay: phrase(found.Tanggal_jatuh_Tempo_tiap_bulan),
    }
  );
};

export const askCosts = async (wish: Wish) =>
  quoteOf(
    await postAPIEncryptBackground(Endpoints.DETAIL_LOAN_PAYLATER, {
      data: { productId: productId(), ...wish },
      reads: readCosts,
    }),
  );
