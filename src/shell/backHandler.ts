import { NavigationService } from '../core/navigation/navigationService';
import { moveWaits, takeTurn } from '../core/navigation/turn';
import { backButtonStore } from '../core/stores/backButtonStore';
import { modalStore } from '../core/stores/modalStore';
import { t } from '../i18n/t';
import { appPlatform } from '../platform/device/appPlatform';
import { toast } from '../platform/dialogs/toast';
import { exitApp } from '../platform/keys/hardwareBack';

const DEAD_ENDS = ['ValidationPin', 'ValidationPinIdle', 'ValidationPasswordIdle', 'NotificationSuccess'];
const HOMES = ['DashboardBorrower', 'DashboardBorrowerNoLogin', 'WelcomePage', 'usersPage'];
const EXIT_TIME = 2000;

let forgetFirstPress: ReturnType<typeof setTimeout> | undefined;

/** On a home the second press within two seconds leaves the app. */
function pressToExit(): void {
  if (appPlatform() !== 'android') return;
  clearTimeout(forgetFirstPress);
  if (modalStore.toastOn) {
    modalStore.toastOn = false;
    exitApp();
    return;
  }
  modalStore.toastOn = true;
  toast(t('LABEL_GLOBAL_PRESS_ONE_MORE'));
  forgetFirstPress = setTimeout(() => {
    modalStore.toastOn = false;
  }, EXIT_TIME);
}

/** Runs the back action of the screen on top, which goes with its screen; those of screens that are gone are dropped. */
function runBackAction(scene: string): void {
  const scenes = NavigationService.scenes();
  backButtonStore.action = backButtonStore.action.filter(entry => scenes.includes(entry.currentScene));
  const top = backButtonStore.action.at(-1);
  if (top?.currentScene === scene) top.action?.();
}

/** The hardware back key, when no screen or dialog has taken it. It never moves the navigator by itself. */
export function backHandler(): true {
  const scene = NavigationService.currentScene();
  if (scene === null || DEAD_ENDS.includes(scene) || modalStore.confirmationModal) return true;
  if (modalStore.imagePopUp || modalStore.alertV2PopUp) {
    modalStore.imagePopUp = false;
    modalStore.alertV2PopUp = false;
  } else if (HOMES.includes(scene) && moveWaits()) takeTurn();
  else if (modalStore.loadingScreen || HOMES.includes(scene)) pressToExit();
  else runBackAction(scene);
  return true;
}
