import { productInProgress } from '../../core/productInProgress';
import { family, maritalStatus } from '../../features/registration/fields';

/** The farming products have the same screens. Their routes differ only in the `area` with which the names begin. */
const agriculture = {
  area: 'AGRICULTURE',
  codeName: 'AGRICULTURE_FORM',
  submit: 'APPLY_LOAN_AGRICULTURE',
  family,
} as const;

const livestock = {
  area: 'PETERNAK',
  codeName: 'AGRICULTURE_INTEREST_PAYLATER_FORM',
  submit: 'APPLY_LOAN_PETERNAK',
  /** It may be left out. */
  family: { ...family, checks: maritalStatus.checks },
} as const;

/** The one in progress. Agriculture stands in for its paylater loan, too. */
export const farming = () => (productInProgress().codeName === livestock.codeName ? livestock : agriculture);
