/*
 * Describes two loans to LoanLists, which draws the form and runs it. The trader's version asks
 * the server for tenors, then for the amounts of a tenor, then for the costs of an amount, and
 * ends by submitting the application. The guest's version has fixed tenors and amounts, asks only
 * for the costs and submits nothing. Both share the header and the labels.
 */
import { GlyphButton } from '../../components/buttons/GlyphButton';
import { BackButton } from '../../components/headers/HeaderButtons';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { TermConditionColumn } from '../../components/terms/TermConditionColumn';
import { Colors } from '../../components/theme/colors';
import { tellNatively } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import {
  askAmounts,
  askCosts,
  askTenors,
  type ListLoan,
  LoanLists,
  noReasons,
  purpose,
  type Reasons,
  source,
} from '../../features/loans';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';
import { TraderLimit } from './TraderLimit';

/**
 * Read anew at each call, since the descriptions below are built once when the module loads, while
 * the product in progress may change later.
 */
const productId = () => productInProgress().id;
const labels = { tenor: 'loan_tenor_caps', amount: 'loan_amount_caps' } as const;

/**
 * Signing in or out can happen while the app runs, so the home is chosen at the press.
 */
const openHome = () => RouterDirector(isSignedIn() ? 'DASHBOARD_BORROWER' : 'DASHBOARD_NAVIGATOR_NO_LOGIN');
const tellAbout = () => void tellNatively('Pinjaman Pedagang Pulsa', t('loan_trader_about'));

/** The arrow leads home, the back key one screen back. */
const HeaderUpgradePagu = ({ action }: { action?: () => void }) => (
  <HeaderPlain
    textLabel={t('APPLY_LOAN_PULSA')}
    action={action}
    left={<BackButton color={Colors.WHITE} label={t('kit_home')} action={openHome} />}
    right={
      // A lender only looks.
      loginStore.userType === 'L' ? (
        <BackButton color={Colors.WHITE} action={PagePop} />
      ) : (
        <GlyphButton name="info-outline" color={Colors.WHITE} label={t('loan_about')} action={tellAbout} />
      )
    }
  />
);

const Terms = () => (
  <TermConditionColumn
    agreeLabel={t('prepaid_pruchase_agreement')}
    termLabel={t('terms_and_conditions')}
    borderWidth={0}
  />
);

const trader: ListLoan<Reasons> = {
  title: 'APPLY_LOAN_PULSA',
  header: <HeaderUpgradePagu />,
  top: <TraderLimit />,
  labels,
  tellsEmployer: true,
  // The three questions build on one another: a tenor from this answer goes into `amounts`, and
  // the amount and id from there go into `costs`. Another tenor therefore makes the amount and its
  // costs invalid.
  tenors: () => askTenors(Endpoints.BORROWER_DROP_TENORV2, { loanProductId: productId(), providerId: 0 }),
  amounts: tenor => askAmounts(Endpoints.BORROWER_NILAI_PINJAMAN, { ...tenor, loanProductId: productId() }),
  // The id is that of the amount within the product, not of the product itself. Different amounts
  // may share it, so the amount is sent along.
  costs: ({ amount, id, tenor, unit }) =>
    askCosts(Endpoints.BORROWER_NILAI_PENCAIRAN_PULSA, {
      amount,
      loanProductDetailId: id,
      tenor,
      unit,
      username: loginStore.telephone,
      providerId: 0,
    }),
  fields: [purpose('traderPurpose', 'loan_purpose_caps'), source('traderSource', 'loan_source_caps')],
  first: noReasons,
  lastLook: () => [[t('loan_paid_as'), t('loan_paid_as_credit')]],
  terms: <Terms />,
  ending: {
    files: {
      submit: 'BORROWER_APPLY_LOAN2',
      // The amount goes out twice, as text both times: 1_500_000 becomes '1500000' in loanAmount
      // and in amount. The two must stay equal.
      payload: ({ tenor, unit, amount, id, fields }) => ({
        tenor,
        unit,
        productId: productId(),
        productDetailId: id,
        loanAmount: String(amount),
        amount: String(amount),
        purposeLoanId: fields.purpose,
        sourcePaymentId: fields.source,
      }),
      quoted: true,
    },
  },
};

export const CreateLoan = () => <LoanLists loan={trader} />;

/** A guest tries it out with fixed choices. The server knows the 90 days as "MONTH". */
const trial: ListLoan = {
  title: 'APPLY_LOAN_PULSA',
  header: <HeaderUpgradePagu action={() => RouterDirector('DASHBOARD_NAVIGATOR_NO_LOGIN')} />,
  labels,
  // The tenor shown here is in days. The request for the costs doesn't use it but states its own
  // tenor and unit, so a second tenor added here would get the costs of 90 days.
  tenors: async () => [{ tenor: 90, unit: 'Hari' }],
  // The ids merely tell the two choices apart on the page; the request for the costs leaves them
  // out.
  amounts: async () => [
    { amount: 500_000, id: 1 },
    { amount: 1_000_000, id: 2 },
  ],
  costs: ({ amount }) =>
    askCosts(Endpoints.BORROWER_NILAI_PENCAIRAN_PULSA_NO_LOGIN, {
      productId: borrowerGlobalStore.loanProductIdPedagangPulsa,
      amount: String(amount),
      tenor: '90',
      unit: 'MONTH',
    }),
  figures: ['interest', 'penalty'],
  note: 'loan_only_example',
  ending: { onlyForGuests: 'complete' },
};

export const CreateLoanNoLogin = () => <LoanLists loan={trial} />;
