/*
 * Walks through a list of screens with one signed-in account and collects what is hard to read or
 * to tap. Every screen is opened by its constant, left to settle, searched at its normal size,
 * then enlarged and searched again. Faults are gathered with the name of their screen and thrown
 * together at the end, so one run reports them all.
 */
import type { PlainDestination } from '../src/core/navigation/ScreenParams';
import { enlarge, findBroken } from './findBroken';
import { findFaults } from './findFaults';
import { go, openHome, reaches } from './journey';
import { story } from './story';

/** One screen of each kind. */
const kinds: PlainDestination[] = [
  'DASHBOARD_BORROWER',
  'DASHBOARD_NAVIGATOR',
  'PROFILE',
  'HELP_SUPPORT',
  'CHAT',
  'CHANGE_PIN',
  'PAYLATER_REGISTRATION_NAVIGATOR',
  'BORROWER_DATA_PERSONAL_2',
  'BORROWER_DATA_ALAMAT_DOMISILI',
  'REGISTRATION_PHOTOS_UPLOAD',
  'PERSONAL_PHOTOS_NAVIGATOR',
  'CREATE_LOAN',
  'CREATE_LOAN_UPL_REAL',
  'CREATE_LOAN_RESULT',
  'HOW_TO_PAY_LIST_LOAN',
  'HOW_TO_PAY_BANK_OPTION',
  'LOAN_ACTIVE_LIST',
  'LOAN_PAYMENT_HISTORY_FILTER',
  'BORROWER_WITHDRAW_VA_NAVIGATOR',
  'TELLER',
  'PURCHASE_PREPAID_PULSA',
  'PURCHASE_PREPAID_HISTORY',
  'LIST_FAVORITE',
];

story(
  'legible: on one screen of each kind texts stand out, figures stay whole, and buttons have names and room for a finger',
  async stage => {
    const { page } = stage;
    await openHome(stage, '14');
    // The runner's compiler names inner functions with this helper, which the page lacks.
    await page.evaluate('globalThis.__name = value => value');
    const faults: string[] = [];
    for (const kind of kinds) {
      await go(page, kind);
      await reaches(page, kind);
      // The slide from the screen before, and the first answer.
      await page.waitForTimeout(900);
      // Must run before enlarge, as it judges the screen at its usual size. Both searches run
      // inside the page and hand back texts.
      const found = await page.evaluate(findFaults);
      await page.evaluate(enlarge);
      faults.push(...[...found, ...(await page.evaluate(findBroken))].map(fault => `${kind}: ${fault}`));
    }
    if (faults.length) throw new Error(faults.join('\n'));
  },
);
