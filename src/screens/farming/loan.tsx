import { millisToDate } from '../../core/dateHelpers';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import { askAmounts, askCosts, askTenors, type ListLoan, LoanLists, money } from '../../features/loans';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { Endpoints } from '../../network/endpoints';
import { asRecord, asText } from '../../network/readAnswer';
import { checkProvider, farming, withLoanProduct } from './products';

const page = { title: 'APPLY_LOAN_AGRICULTURE', showHomeButton: false } as const;
const withProvider = () => ({ ...withLoanProduct(), providerId: productInProgress().providerId });

const loanOf = ({ area, submit }: ReturnType<typeof farming>): ListLoan => ({
  ...page,
  tellsEmployer: true,
  tenors: async () => accepted(await checkProvider()) && askTenors(Endpoints.TENOR_LIST_AGRICULTURE, withProvider()),
  amounts: tenor => askAmounts(Endpoints.VALUE_OF_LOAN_AGRICULTURE_LIST, { ...withProvider(), ...tenor }),
  costs: ({ id: loanProductDetailId, amount, ...tenor }) =>
    askCosts(Endpoints.NET_VALUE_AGRICULTURAL, { amount: String(amount), loanProductDetailId, ...tenor }),
  agreed: ['billingDay'],
  ending: {
    files: {
      submit,
      payload: ({ tenor, unit, amount }) => ({
        tenor,
        unit,
        productId: productInProgress().id,
        loanAmount: amount,
        prepaidProviderId: productInProgress().providerId,
      }),
      atOnce: true,
      // The message ends where the number belongs.
      tells: ({ message, data }) => message + asText(asRecord(data).virtualAccount),
      result: `${area}_CREATE_LOAN_RESULT`,
    },
  },
});

export const CreateLoan = () => <LoanLists loan={loanOf(farming())} />;

/** Guests try out one example, whichever of the products they came for. */
const trial: ListLoan = {
  ...page,
  back: () => RouterDirector('DASHBOARD_NAVIGATOR_NO_LOGIN'),
  tenors: async () => [{ tenor: 5, unit: 'Bulan' }],
  amounts: async () => [{ amount: 7_500_000, id: 1 }],
  costs: async () => ({
    costs: {
      received: money(7_161_000),
      interest: '26%',
      penalty: `0,1${t('loan_penalty_after')}`,
      submittedOn: millisToDate(Date.now()),
    },
  }),
  note: 'loan_only_example',
  ending: { onlyForGuests: 'always' },
};

export const CreateLoanNoLogin = () => <LoanLists loan={trial} />;
