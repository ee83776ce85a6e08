/*
 * Serves the loan forms of five kinds of product: what tenors and amounts there are, what a loan
 * costs, and the application itself. Handlers turn the request into a choice with readChoice,
 * which gives nothing for what isn't offered; costsOf works out the figures and apply files the
 * loan. Each application reads its choice anew from the request, so it doesn't depend on an
 * earlier quote. The only state kept here is the invoice photo of the next paylater loan.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asNumber, asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import {
  apply,
  type Choice,
  detailIdOf,
  FILED,
  fitsProvider,
  NO_PROMO,
  NOT_OFFERED,
  OVER_LIMIT,
  offerOf,
  readChoice,
  UNKNOWN,
} from '../applications';
import { type Area, type Handler, signedIn } from '../area';
import { dateText, dayOfMonth } from '../dates';
import { limitOf } from '../limits';
import { costsOf, inWriting, isPromo, PENALTY } from '../offers';
import { fileOf } from '../pictures';
import { productOf } from '../products';
import { refusal, reply } from '../reply';
import { stateOf } from '../world';

const tenorList = signedIn(({ data }) => {
  const product = productOf(data.loanProductId);
  const offer = offerOf(product);
  // A missing offer and a provider that belongs to another product get the same refusal as an
  // unknown product.
  return product && offer && fitsProvider(product, data.providerId)
    ? reply({ data: { data: offer.tenors } })
    : refusal(UNKNOWN);
});

const amountList = signedIn(({ account, data }) => {
  const product = productOf(data.loanProductId);
  if (!product || !fitsProvider(product, data.providerId)) return refusal(UNKNOWN);
  // An account without a limit counts as having 0, so no amount is left for it.
  const limit = limitOf(account, product) ?? 0;
  // Amounts above the limit drop out first. Those for which the sent tenor and unit make no valid
  // choice follow, since flatMap swallows the empty list.
  const choices = (offerOf(product)?.amounts ?? [])
    .filter(amount => amount <= limit)
    .flatMap(amount => readChoice(data.loanProductId, { ...data, amount }) ?? []);
  // Tells two cases apart: with a limit, nothing fits the chosen terms; without one, the limit is
  // the reason.
  if (!choices.length) return refusal(limit ? NOT_OFFERED : 'Limit Anda tidak mencukupi.');
  return reply({
    data: { data: choices.map(choice => ({ amount: choice.amount, loanProductDetailId: detailIdOf(choice) })) },
  });
});

const describeCosts = ({ offer, amount, tenor, unit }: Choice) => {
  const { totalInterest, received, adminFee, dueDates } = costsOf(offer, amount, tenor, unit);
  const now = Date.now();
  return {
    // The forms put a bare "%" behind it, and no "per bulan".
    interest: inWriting(totalInterest),
    penalty: inWriting(PENALTY),
    nilaiPencairan: received,
    gracePeriode: '2 Hari',
    adminFee,
    tanggalPengajuan: dateText(now),
    tanggalPenagihan: dateText(dueDates(now)[0] ?? now),
  };
};

const costs = signedIn(({ data }) => {
  const detailId = asNumber(data.loanProductDetailId) ?? 0;
  // The detail id holds the product id above its last four digits: 120345 gives product 12. The
  // choice is then built from the sent terms and must lead back to the same id, so an id can't be
  // used with another tenor or amount.
  const choice = readChoice(Math.floor(detailId / 10_000), data);
  return choice && detailIdOf(choice) === detailId ? reply({ data: describeCosts(choice) }) : refusal(NOT_OFFERED);
});

const trader: Area = {
  [E.BORROWER_DROP_TENORV2]: tenorList,
  [E.BORROWER_NILAI_PINJAMAN]: amountList,
  [E.BORROWER_NILAI_PENCAIRAN_PULSA]: costs,
  /** Guests choose from a fixed list, in which 90 days are called "MONTH". */
  [E.BORROWER_NILAI_PENCAIRAN_PULSA_NO_LOGIN]: ({ data }) => {
    // The unit comes after the spread, so it replaces the one that the guest's form sends.
    const choice = readChoice(data.productId, { ...data, unit: 'Hari' });
    return choice ? reply({ data: describeCosts(choice) }) : refusal(NOT_OFFERED);
  },
  [E.BORROWER_APPLY_LOAN2]: signedIn(call => {
    const choice = readChoice(call.data.productId, call.data);
    // Ties the application to the entry picked from the amount list; terms that lead to another
    // detail id are refused.
    if (!choice || detailIdOf(choice) !== asNumber(call.data.productDetailId)) return refusal(NOT_OFFERED);
    return apply(call, choice, { purpose: 'traderPurpose', source: 'traderSource' });
  }),
};

/** Small amounts are repaid within half a year. */
const tenorRange = (amount = 0) => ({ MinTenor: 3, MaxTenor: amount > 3_000_000 ? 12 : 6, MultipleTenor: 1 });

/**
 * Serves guests as well, so it can't look at an account and compares no amount with a limit.
 */
const cashLoanCosts: Handler = ({ data }) => {
  const choice = readChoice(data.productId, data);
  const promo = asText(data.promoCode);
  if (!choice) return refusal(NOT_OFFERED);
  if (!isPromo(promo)) return refusal(NO_PROMO);
  const { received, instalment, adminFee } = costsOf(choice.offer, choice.amount, choice.tenor, choice.unit, promo);
  return reply({
    data: {
      nilaiCair: received,
      nilaiCicilan: instalment,
      adminFee,
      jasaLayanan: 0,
      tanggalPengajuan: dateText(Date.now()),
      tanggalPenagihan: dayOfMonth(Date.now()),
      Bunga: `${inWriting(choice.offer.interest)}% per bulan`,
      Penalti: `${inWriting(PENALTY)}% per hari`,
    },
  });
};

const cashLoan: Area = {
  [E.BORROWER_AMOUNT_SLIDER]: signedIn(({ account, data }) => {
    const product = productOf(data.loanProductId);
    const offered = offerOf(product)?.amounts.filter(amount => amount <= ((product && limitOf(account, product)) ?? 0));
    // Undefined means that there is no offer. A limit below the smallest amount gives an empty
    // list, which the next check refuses.
    if (!offered) return refusal(UNKNOWN);
    const [least, next] = offered;
    if (!least) return refusal('Limit Anda tidak mencukupi.');
    // The step is the gap between the first two amounts: 1,000,000 and 1,500,000 would give
    // 500,000, and a single amount gives 0. The slider therefore needs amounts that rise in even
    // steps.
    const amountMultiple = (next ?? least) - least;
    return reply({ data: { amountMin: least, amountMaxLoan: offered.at(-1), amountMultiple } });
  }),
  [E.BORROWER_TENOR_SLIDER]: signedIn(({ data }) =>
    reply({ data: { ...tenorRange(asNumber(data.amount)), Unit: 'MONTH' } }),
  ),
  // A guest has named no amount yet, so the largest number opens the full range up to 12 months.
  [E.BORROWER_TENOR_SLIDER_NO_LOGIN]: () => reply({ data: { ...tenorRange(Number.MAX_VALUE), Unit: 'MONTH' } }),
  [E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL]: cashLoanCosts,
  [E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN]: cashLoanCosts,
  [E.BORROWER_APPLY_LOAN_UPL2]: signedIn(call => {
    const { productId, amount, loanAmount } = call.data;
    const choice = readChoice(productId, { ...call.data, unit: 'MONTH' });
    // One field may come as text and the other as a number, so both are compared as text.
    if (!choice || asText(amount) !== asText(loanAmount)) return refusal(NOT_OFFERED);
    // The range of the slider is enforced here again: 2,500,000 over 12 months is refused even if
    // the offer knows that tenor.
    if (choice.tenor > tenorRange(choice.amount).MaxTenor) return refusal(NOT_OFFERED);
    return apply(call, choice, { purpose: 'purpose', source: 'source' });
  }),
};

/** The invoice of the next paylater loan. */
const invoiceOf = stateOf((_account: Account): { id?: number } => ({}));

/**
 * Paylater has one tenor. It is written over whatever the request says, so quote and application
 * can't differ in it.
 */
const paylaterChoice = (data: Record<string, unknown>) =>
  readChoice(data.productId, { ...data, tenor: 3, unit: 'Bulan' });

const paylater: Area = {
  [E.CHECK_PLAFON_PAYLATER]: signedIn(({ account, data }) => {
    const product = productOf(data.loanProductId);
    return product ? reply({ data: { amount: limitOf(account, product) } }) : refusal(UNKNOWN);
  }),
  [E.SHOW_INVOICE_PHOTO]: signedIn(({ account }) => reply({ data: { invoicePicId: invoiceOf(account).id ?? null } })),
  [E.INSERT_IMAGE_INVOICE]: signedIn(({ account, data, world }) => {
    const file = fileOf(world, data.uploadFileId);
    // An unknown file has no owner, so it is refused just like the file of another account.
    if (file?.owner !== account.telephone) return refusal('Foto invoice belum diunggah.');
    invoiceOf(account).id = file.id;
    return reply();
  }),
  [E.DETAIL_LOAN_PAYLATER]: signedIn(({ account, data }) => {
    const choice = paylaterChoice(data);
    const promo = asText(data.promoCode);
    if (!choice) return refusal(NOT_OFFERED);
    // Refuses at the quote what is over the limit; an account without a limit counts as 0.
    if (choice.amount > (limitOf(account, choice.product) ?? 0)) return refusal(OVER_LIMIT);
    if (!isPromo(promo)) return refusal(NO_PROMO);
    const { received, instalment } = costsOf(choice.offer, choice.amount, choice.tenor, choice.unit, promo);
    return reply({
      data: {
        Tenor: `${choice.tenor} ${choice.unit}`,
        Cicilan_per_bulan: instalment,
        Tanggal_jatuh_Tempo_tiap_bulan: dayOfMonth(Date.now()),
        Uang_yang_diterima: received,
      },
    });
  }),
  [E.CREATE_LOAN_PAYLATER]: signedIn(call => {
    const choice = paylaterChoice(call.data);
    const invoice = fileOf(call.world, call.data.invoicePicId);
    if (!choice) return refusal(NOT_OFFERED);
    // Looks at the id in the request, not at the kept one, so ownership has to be checked here
    // again.
    if (invoice?.owner !== call.account.telephone) return refusal('Foto invoice belum diunggah.');
    return apply(call, choice, { purpose: 'purpose', source: 'source' }, () => {
      // The photo belongs to one loan. Clearing it makes the form start without an invoice next
      // time.
      invoiceOf(call.account).id = undefined;
      return reply({ responseMessage: FILED });
    });
  }),
};

const farming: Area = {
  [E.CHECK_PROVIDER]: signedIn(({ data }) => {
    const product = productOf(data.loanProductId);
    // The form sends this id back with its later requests, where fitsProvider compares it with the
    // product.
    return product ? reply({ data: { data: [{ providerId: product.providerId }] } }) : refusal(UNKNOWN);
  }),
  [E.TENOR_LIST_AGRICULTURE]: tenorList,
  [E.VALUE_OF_LOAN_AGRICULTURE_LIST]: amountList,
  [E.NET_VALUE_AGRICULTURAL]: costs,
  [E.APPLY_LOAN_AGRICULTURE]: signedIn(call => {
    const choice = readChoice(call.data.productId, call.data);
    if (!choice || !fitsProvider(choice.product, call.data.prepaidProviderId)) return refusal(NOT_OFFERED);
    // No purpose or source of income is asked for here, hence the undefined.
    return apply(call, choice, undefined, ({ virtualAccount }) =>
      reply({ responseMessage: `${FILED} Nomor virtual account Anda: `, data: { virtualAccount } }),
    );
  }),
};

const collateral: Area = {
  [E.OMBREVIX_TENOR]: tenorList,
  [E.OMBREVIX_SUBMIT_LOAN]: signedIn(call => {
    const { productId, amount, loanAmount, qvx, transactionId } = call.data;
    const choice = readChoice(productId, call.data);
    // A strict comparison, unlike that of the cash loan: the same amount once as text and once as
    // a number is refused.
    if (!choice || amount !== loanAmount) return refusal(NOT_OFFERED);
    // Takes plain digits with an optional decimal part, such as "2" or "0.5". Signs, exponents and
    // ".5" fail the pattern, and "0" or "0.0" fail as zero.
    if (!/^\d+(\.\d+)?$/.test(asText(qvx)) || !Number(qvx)) return refusal('Jumlah QVX tidak valid.');
    if (!asText(transactionId).trim()) return refusal('Transaction ID tidak valid.');
    return apply(call, choice, { purpose: 'traderPurpose', source: 'traderSource' });
  }),
};

/**
 * The groups must not share an endpoint. The spread would keep the last handler without a word,
 * and the check for doubles in index.ts sees just the merged result.
 */
export const loans: Area = { ...trader, ...cashLoan, ...paylater, ...farming, ...collateral };
