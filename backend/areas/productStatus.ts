/*
 * Tells the phone where an account stands with a loan product. `check` finds the product, gets the
 * stage from `stageOf` and lets each endpoint put that stage into its own words, as a flag or as a
 * status. The employer check goes its own way and looks at the state of the account instead.
 * Nothing is changed by asking.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { type Area, signedIn } from '../area';
import { type LoanStage, stageOf } from '../loanStage';
import { productOf } from '../products';
import { type Reply, refusal, reply } from '../reply';

/**
 * The Record type demands a text for each stage, so a new stage doesn't compile until it is added
 * here and in `statuses`.
 */
const messages: Record<LoanStage, string> = {
  first: 'Berhasil',
  registering: 'Berhasil',
  approved: 'Berhasil',
  waiting: 'Pengajuan Anda sedang kami proses.',
  review: 'Tagihan Anda terlambat. Pengajuan baru kami tinjau terlebih dahulu.',
};

/**
 * What `answer` returns is spread last and can override `isFirstBorrower`. The farmers' check sets
 * it to undefined that way, and JSON.stringify drops such a field.
 */
const check = (answer: (stage: LoanStage) => Record<string, unknown>) =>
  signedIn(({ account, data }): Reply => {
    const product = productOf(data.productId);
    if (!product) return refusal('Produk tidak dikenal.');
    const stage = stageOf(account, product);
    // Waiting and review are ordinary replies as well; only an unknown product is refused.
    return reply({
      responseMessage: messages[stage],
      data: { isFirstBorrower: stage === 'first', ...answer(stage) },
    });
  });

/**
 * Waiting and review also give NEW, so with a flag only `responseMessage` sets them apart from a
 * first loan.
 */
const flagOf = (stage: LoanStage) => (stage === 'approved' ? 'OK' : 'NEW');
const flag = check(stage => ({ flag: flagOf(stage) }));

/**
 * The value for an approved borrower is the text "true", not a boolean.
 */
const statuses: Record<LoanStage, string> = {
  first: 'NEW',
  registering: 'NEW',
  approved: 'true',
  waiting: 'WAITING',
  review: 'OVERDUE_REVIEW',
};
const status = check(stage => ({ status: statuses[stage] }));

export const productStatus: Area = {
  [E.CHECK_STATUS_CREATE_LOAN_PEDAGANG_PULSA]: flag,
  /** For farmers the flag says it all. */
  [E.APPLY_AGRICULTURAL_DATA_CHECKING]: check(stage => ({ flag: flagOf(stage), isFirstBorrower: undefined })),
  [E.OMBREVIX_CHECK_STATUS_LOAN]: flag,
  [E.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID]: flag,
  [E.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL]: status,
  [E.BORROWER_CHECK_STATUS_CREATE_LOAN_PAYLATER]: status,
  /** "True" asks the borrower to read `notes` about the employer first. */
  [E.CHECK_USER_COMPANY]: signedIn(({ account, data }) => {
    if (!productOf(data.productId)) return refusal('Produk tidak dikenal.');
    // The product only has to exist; the answer is the same for each one. Other borrowers get both
    // keys with null.
    const isPartner = account.state === 'upgradeOffer';
    const notes = 'Perusahaan Anda bekerja sama dengan kami. Cicilan dipotong langsung dari gaji Anda.';
    return reply({ data: isPartner ? { flag: 'True', notes } : { flag: null, notes: null } });
  }),
};
