/*
 * Answers the requests by which an account gets a credit limit for a product or asks for a higher
 * one. First requests run through request, which looks at the stage of the account for that
 * product, demands a complete registration and then either approves at once or sets a time for the
 * decision. Raising a limit is a separate path with flags of its own, read and set through
 * upgradeOf. Accepted requests are recorded in world.effects, refused ones are not.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asNumber, asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import { type Area, type Call, type Handler, signedIn } from '../area';
import { grantLimit, limitOf, upgradeOf } from '../limits';
import { setStage, stageOf } from '../loanStage';
import { offers } from '../offers';
import { fileOf } from '../pictures';
import { type Product, productNamed, productOf } from '../products';
import { missingSections } from '../registration/checklists';
import { recordOf } from '../registration/records';
import { sections } from '../registration/sections';
import { type Reply, refusal, reply } from '../reply';

type SignedIn = Call & { account: Account };

const UNKNOWN = 'Produk tidak dikenal.';
const incomplete = (missing: string[]) => refusal(`Lengkapi dulu: ${missing.join(', ')}.`);

/** A limit that somebody with a complete registration asks for; a second request finds the first one. */
function request({ account, world }: SignedIn, product: Product, amount: number | undefined, decided: boolean): Reply {
  // The stage is what makes a repeated request fail: the first one leaves "waiting" or "approved"
  // behind, and both are refused.
  const stage = stageOf(account, product);
  if (stage === 'waiting') return refusal('Pengajuan Anda sedang kami proses.');
  if (stage === 'approved') return refusal('Anda sudah memiliki limit untuk produk ini.');
  // In "review" the registration isn't checked again; in the remaining stages each missing section
  // is named in the refusal.
  const missing = stage === 'review' ? [] : missingSections({ account, world, product });
  if (missing.length > 0) return incomplete(missing);
  if (amount) grantLimit(account, product, amount);
  // An undecided request carries the moment of its decision. With decisionSeconds at 60 that is
  // 60,000 ms from now.
  if (decided) setStage(account, product, 'approved');
  else setStage(account, product, 'waiting', Date.now() + world.settings.decisionSeconds * 1000);
  world.effects.push({
    kind: decided ? 'limitRequested' : 'applicationFiled',
    telephone: account.telephone,
    product: product.codeName,
    amount,
  });
  return reply({
    responseMessage: decided ? 'Limit pinjaman Anda disetujui.' : 'Data Anda sudah kami terima.',
    // Only who has asked for an amount is told whether he has it.
    ...(amount && { data: { statusApproval: 'Success' } }),
  });
}

/**
 * "decided" means approved on the spot. No amount is passed on, so grantLimit isn't called and the
 * answer has no statusApproval.
 */
const submit = (decided: boolean): Handler =>
  signedIn(call => {
    const product = productOf(call.data.loanProductId);
    return product ? request(call, product, undefined, decided) : refusal(UNKNOWN);
  });

const isReady = (codeName: string): Handler =>
  signedIn(({ account, world }) => {
    const product = productNamed(codeName);
    const missing = product && missingSections({ account, world, product });
    // Catches the unknown product alone: a complete registration gives an empty list, which is
    // truthy.
    if (!missing) return refusal(UNKNOWN);
    return missing.length > 0 ? incomplete(missing) : reply();
  });

const ceilings = offers.PREPAID_RESELLER_FORM?.amounts ?? [];

/** A trader asks for more than the present limit, with new papers. */
const increase: Handler = signedIn(({ account, data, world }) => {
  const product = productOf(data.idProduct);
  const amount = asNumber(data.nominalPengajuanPinjaman);
  const papers = [data.idFotoKeluarga, data.idFotoTempatUsaha];
  // null stands for no limit at all. A limit of 0, which is used up, passes and may be raised.
  if (!product || limitOf(account, product) === null) return refusal(UNKNOWN);
  // The form sends the amount twice, and both must agree: 3000000 goes with "3000000", while
  // "3.000.000" is refused.
  if (!amount || asText(data.amount) !== String(amount) || !increases.includes(amount)) {
    return refusal('Pilih limit yang tersedia.');
  }
  // Both photos must have been uploaded by this very account; an id without a file has no owner
  // and fails as well.
  if (!data.fotoKtp || papers.some(id => fileOf(world, id)?.owner !== account.telephone)) {
    return refusal('Foto belum lengkap.');
  }
  // From now on the check for an upgrade answers that the limit can't be raised.
  upgradeOf(account).isIncreasing = true;
  world.effects.push({ kind: 'limitRequested', telephone: account.telephone, product: product.codeName, amount });
  return reply({ responseMessage: 'Pengajuan kenaikan limit Anda sudah kami terima.' });
});

/**
 * Stands below the handler that uses it, which works because the handler reads it when a request
 * comes, long after the module has loaded.
 */
const increases = [3_000_000, 4_000_000, 5_000_000];

export const limits: Area = {
  [E.UPL_SUBMIT]: submit(false),
  [E.PAYLATER_SUBMIT]: submit(false),
  [E.SUBMIT_LOAN_CEILING_AGRICULTURE]: submit(true),
  [E.OMBREVIX_LIST_DATA_SUBMIT]: isReady('OMBREVIX_FORM'),
  [E.OMBREVIX_LOAN_LIST_SUBMIT]: submit(true),

  [E.BORROWER_CHECK_DATA]: isReady('PREPAID_RESELLER_FORM'),
  [E.LOAN_LIST]: signedIn(() => reply({ data: { plafon: ceilings.map(amount => ({ amount })) } })),
  [E.LOAN_SUBMIT3]: signedIn(call => {
    const { loanProductId, amount, valueCeiling } = call.data;
    const product = productOf(loanProductId);
    if (!product) return refusal(UNKNOWN);
    // The ceiling has to come as a number in one field and as text in the other, and be one of the
    // offered ones.
    const chosen = ceilings.find(ceiling => ceiling === valueCeiling && String(ceiling) === amount);
    return chosen ? request(call, product, chosen, true) : refusal('Pilih pagu pinjaman yang tersedia.');
  }),

  /** "true" means that the present limit can't be raised now. */
  [E.BORROWER_CHECK_UPGRADE_PLAFON]: signedIn(({ account, data }) => {
    const product = productOf(data.idProduct);
    if (!product) return refusal(UNKNOWN);
    const isRefused = limitOf(account, product) === null || upgradeOf(account).isIncreasing;
    const responseMessage = isRefused ? 'Limit Anda belum dapat dinaikkan.' : 'Berhasil';
    // The flag goes out as the text "true" or "false", not as a boolean.
    return reply({ responseMessage, data: { flag: String(isRefused) } });
  }),
  [E.BORROWER_UPGRADE_PLAFON_DATA]: signedIn(({ account, data, world }) => {
    const product = productOf(data.idProduct);
    if (!product) return refusal(UNKNOWN);
    const noKtp = recordOf(sections.traderPersonal, { account, world, product })?.noKtp;
    return reply({ data: { noKtp, plafonAmount: increases.map(amount => ({ amount })) } });
  }),
  [E.BORROWER_UPGRADE_PLAFON_PROCESS2]: increase,

  [E.PROCESS_UPGRADE_PAGU_UPL]: signedIn(({ account, data, world }) => {
    const product = productOf(data.idProduct);
    if (!product) return refusal(UNKNOWN);
    if (account.state !== 'upgradeOffer') return refusal('Belum ada penawaran kenaikan limit untuk Anda.');
    // Withdraws the offer, so the home's check for an upgrade refuses from now on.
    upgradeOf(account).isOffered = false;
    world.effects.push({ kind: 'limitRequested', telephone: account.telephone, product: product.codeName });
    return reply({ responseMessage: 'Pengajuan kenaikan limit Anda sudah kami terima.' });
  }),
};
