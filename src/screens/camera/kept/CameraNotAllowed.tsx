/*
 * Tells that the camera is not allowed and leads on with a single button. Where it leads depends
 * on whether somebody is signed in, which is asked at the press and not while drawing.
 */
import { Foot } from '../../../components/Foot';
import { Notice } from '../../../components/Notice';
import { Page } from '../../../components/Page';
import { askNatively } from '../../../core/dialogs';
import { isSignedIn } from '../../../core/isSignedIn';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { t } from '../../../i18n/t';

function goOn() {
  if (isSignedIn()) RouterDirector('DASHBOARD_BORROWER');
  else {
    // Handed to the dialog as its action, so a guest reads that he needs to log in before the page
    // changes.
    const toHome = () => RouterDirector('DASHBOARD_BORROWER_NO_LOGIN');
    askNatively(t('LABEL_GLOBAL_CAPS_INFO'), t('INFO_GLOBAL_YOU_NEED_TO_LOGIN'), toHome);
  }
}

/** Asks to allow the camera. */
export const CameraNotAllowed = () => (
  <Page title={t('camera_title')} foot={<Foot button={{ label: 'OK', action: goOn }} />}>
    <Notice tone="wrong" text={t('camera_not_allowed')} />
  </Page>
);
