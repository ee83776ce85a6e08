import { type Destination, screens } from '../../src/core/navigation/screens';
import { go, home, reaches, signInToHome } from '../journey';
import { phoneStory } from '../story';

/** They show what another screen hands them, or lead back to the start or the lock. */
const NOT_ALONE = `BORROWER_DATA_PERSONAL_KTP_OCR BORROWER_DATA_PERSONAL_KTP_OCR_V2 CHAT_DETAIL CREATE_PLAFON_RESULT
  LOAN_PAYMENT_HISTORY OMBREVIX_PENGAJUAN_PLAFON_RESULT PAYLATER_PERSONAL_PHOTOS_INPUT
  PAYLATER_PERSONAL_PHOTOS_WITH_TEXT_INPUT PAYLATER_PERSONAL_WEB_PDF_VIEWER PERSONAL_PHOTOS_INPUT
  PERSONAL_PHOTOS_WITH_TEXT_INPUT PERSONAL_WEB_PDF_VIEWER PURCHASE_PREPAID_HISTORY_DETAIL
  UPGRADE_PAGU_REVIEW_MULTIPLE_PHOTOS USERS_PAGE IDLE_PIN VALIDATION_PASSWORD VALIDATION_PIN WELCOME_PAGE`.split(/\s+/);
/** So many screens lie above the home before it is opened again. */
const HEIGHT = 20;

phoneStory('every screen is drawn without an error', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  const names = (Object.keys(screens) as Destination[]).filter(name => !NOT_ALONE.includes(name));
  while (names.length) {
    for (const name of names.splice(0, HEIGHT)) {
      await go(page, name);
      await reaches(page, name);
    }
    // What they load is drawn, too.
    await page.waitForTimeout(500);
    await go(page, 'DASHBOARD_BORROWER');
    await home(page).waitFor();
  }
});
