import { createStore } from '../createStore';

/** While the tutorial plays, no promotion is shown; it stays true for the rest of the run. */
export const tutorialStore = createStore(() => ({ onTutorial: false }));
