import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import type { ProductKey } from '../../core/productInProgress';
import type { RealAnswer } from '../../network/answer';
import type { ClientCall } from '../../network/clients';
import { showHome } from '../standing/showHome';

/** What an answer leads to: a screen, a pop-up or a message. */
export type Outcome = (answer: RealAnswer) => void;

/** The question how far the borrower has come with a product, and where each answer leads. */
export interface StatusCheck {
  asks: ClientCall;
  /** The product's id, if not given. */
  payload?: (product: ProductKey) => Record<string, unknown>;
  /** The field of the answer that names the outcome. */
  word: 'flag' | 'status';
  /** For whoever never borrowed, whatever the word says. */
  first?: Outcome;
  outcomes: Record<string, Outcome>;
  /** Refusals, and words that aren't in the table. */
  otherwise: Outcome;
  /** Also refusals that say nothing but their message; left out, they are as any other. */
  withoutData?: Outcome;
  track?: (word: string) => void;
}

export const open = (route: PlainDestination) => () => RouterDirector(route);

/** The ways in which the server says yes. */
export const whenTrue = (outcome: Outcome) => ({ true: outcome, True: outcome, TRUE: outcome });

export const tellMessage: Outcome = ({ message }) => tell(message);

export const tellAndGoHome: Outcome = answer => {
  tellMessage(answer);
  showHome();
};
