/*
 * Describes the farming loan form to `LoanLists`, which draws it: where tenors, amounts and costs
 * come from, and how the loan is filed. Each step feeds the next, as the chosen tenor goes into
 * the request for amounts, and tenor and amount go into the request for costs. Guests get the same
 * form with fixed values and no request of its own to the server.
 */
import { Panel } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { millisToDate } from '../../core/dateHelpers';
import { DigitSeperator } from '../../core/formatters';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { productInProgress } from '../../core/productInProgress';
import { Refusal } from '../../core/Refusal';
import { askAmounts, askCosts, askTenors, type ListLoan, LoanLists, money, type Tenor } from '../../features/loans';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';
import { asRecord, asText } from '../../network/readAnswer';
import { checkProvider, farming, productName, withLoanProduct } from './products';

const page = { title: 'APPLY_LOAN_AGRICULTURE', showHomeButton: false } as const;

/** Tells the products apart, whose forms are the same. */
const named = (product?: string) =>
  product ? (
    <Panel scrolls>
      <Text textLabel={product} kind="title" textColor={Colors.WHITE} />
    </Panel>
  ) : undefined;

/** Each keeps the lender for whom it was asked: a later answer about another one changes nothing here. */
async function loadTenors(): Promise<Tenor[] | Refusal | undefined> {
  // Without a lender no tenors are asked for. A refusal or a missing answer is passed on as it is,
  // while null, which means nobody lends, becomes an empty list.
  const providerId = await checkProvider();
  if (providerId === undefined || providerId instanceof Refusal) return providerId;
  if (providerId === null) return [];
  const tenors = await askTenors(Endpoints.TENOR_LIST_AGRICULTURE, { ...withLoanProduct(), providerId });
  return tenors instanceof Refusal ? tenors : tenors?.map(tenor => ({ ...tenor, providerId }));
}

/**
 * Built anew at each render of `CreateLoan`, so the name, the endpoint and the result route belong
 * to the product then in progress.
 */
const loanOf = ({ area, submit }: ReturnType<typeof farming>): ListLoan => ({
  ...page,
  top: named(productName()),
  tellsEmployer: true,
  tenors: loadTenors,
  // The whole tenor is spread in, its `providerId` included, so the amounts are those of the
  // lender who offered it.
  amounts: tenor => askAmounts(Endpoints.VALUE_OF_LOAN_AGRICULTURE_LIST, { ...withLoanProduct(), ...tenor }),
  // The server has other names for two of these: `id` goes out as `loanProductDetailId` and
  // `listed` as `amount`, for example 5000000 with tenor 3.
  costs: ({ id: loanProductDetailId, listed: amount, tenor, unit }) =>
    askCosts(Endpoints.NET_VALUE_AGRICULTURAL, { amount, loanProductDetailId, tenor, unit }),
  agreed: ['billingDay'],
  ending: {
    files: {
      submit,
      // The lender comes from the chosen tenor and is not looked up again, so the loan goes to the
      // one whose terms were shown.
      payload: ({ tenor, unit, amount, providerId }) => ({
        tenor,
        unit,
        productId: productInProgress().id,
        loanAmount: amount,
        prepaidProviderId: providerId,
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
  amountWords: amount => DigitSeperator(amount, t('languageType')),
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

/**
 * `top` follows the spread and is set per guest. Without a product name it is undefined and no
 * panel is drawn.
 */
export const CreateLoanNoLogin = ({ product }: ScreenParams['CreateLoanAgricultureNoLogin']) => (
  <LoanLists loan={{ ...trial, top: named(product) }} />
);
