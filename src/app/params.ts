import type { PlainDestination } from '../core/navigation/ScreenParams';
import type { PinGateParams } from '../features/credentials/PinGateParams';

/** What these screens are opened with. */
declare module '../core/navigation/ScreenParams' {
  interface ScreenParams {
    ValidationPin: PinGateParams;
    ValidationPinIdle: PinGateParams;
    ValidationPasswordIdle: { action?: () => void };

    // Web views, notices and information pages
    WebviewCreditCard: { url: string };
    WebviewBanner: { title?: string; url?: string };
    NotificationSuccess: {
      /** Where the button leads. */
      goTo?: PlainDestination;
      textTop?: string;
      textBottom?: string;
      /** Above the button: where to look next. */
      line?: string;
      /** Runs before the screen is left. */
      action?: () => void;
      /** UPL_DATA_COMPLETE shows another picture. */
      type?: string;
    };
    NotificationError: { goTo?: PlainDestination };
    NotificationInfo: { goTo?: PlainDestination };
    NotificationUnderConstruction: { action?: () => void };
  }
}
