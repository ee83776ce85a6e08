/*
 * The loan kit. A loan form is a record of what differs from product to product:
 *
 *     const trader: ListLoan<Reasons> = {
 *       title: 'APPLY_LOAN_PULSA',
 *       tenors: () => askTenors(Endpoints.BORROWER_DROP_TENORV2, { … }),
 *       amounts: tenor => askAmounts(Endpoints.BORROWER_NILAI_PINJAMAN, { … }),
 *       costs: choice => askCosts(Endpoints.BORROWER_NILAI_PENCAIRAN_PULSA, { … }),
 *       fields: [purpose('traderPurpose'), source('traderSource')],    // or fields of your own: see `PageField`
 *       first: noReasons,
 *       ending: { files: { submit: 'BORROWER_APPLY_LOAN2', payload: ({ tenor, amount, fields }) => ({ … }) } },
 *     };
 *     export const CreateLoan = () => <LoanLists loan={trader} />;
 *
 * `LoanSliders` is the same for amount and tenor on sliders. `ending` says what the button does: `files` an application
 * (after a last look at the figures, or `atOnce`, with instalment and due date at the button: `agreed`, or `terms` of the
 * foot's `amount`), `goesOn` from a simulation, or is `onlyForGuests`; whoever isn't
 * signed in is always asked to. `payload` gets the choice that the shown costs belong to, never a later one.
 *
 * A form that is neither composes the pieces: `useCosts` (the newest answer alone, "-" until it is there) and `CostCard`,
 * `purpose` and `source`, and `useApplication`, from the button to the result page.
 *
 * `useFiling` hands in whatever must not be handed in twice: after a success or a lost answer its page is spent.
 * `ResultPage` shows the server's words on an application.
 */
export { CostCard } from './CostCard';
export {
  type CostLine,
  type Costs,
  digitsOf,
  money,
  moneyIfKnown,
  phrase,
  type Quote,
  quoteOf,
  typedMoney,
  useCosts,
} from './costs';
export { type Amount, type ListLoan, LoanLists, type Tenor } from './LoanLists';
export {
  LoanSliders,
  type SliderApplication,
  type SliderLoan,
  type TenorRange,
} from './LoanSliders';
export { askAmounts, askCosts, askTenors } from './listAnswers';
export { ResultPage, verdictOf } from './ResultPage';
export { noReasons, purpose, type Reasons, source } from './reasons';
export { type Ending, type Filing, useApplication } from './useApplication';
export { useFiling } from './useFiling';
