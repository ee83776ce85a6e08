/*
 * Fills a message page from the parameters of its route, with defaults for the destination and
 * both texts. The button first runs the caller's `action`, if there is one, and then goes to
 * `goTo`, telling that screen where the visitor came from.
 */
import { DoneMark } from '../../components/DoneMark';
import { FirstLook } from '../../components/FirstLook';
import { Foot } from '../../components/Foot';
import { Image } from '../../components/Image';
import { Message } from '../../components/Message';
import { PageContainer } from '../../components/PageContainer';
import { Images } from '../../components/theme/images';
import { AppConstants } from '../../core/appConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useBackAction } from '../../core/navigation/useBackAction';
import { t } from '../../i18n/t';

/** Says that something was done, and leads on with its one button. */
export function NotificationSuccess({
  goTo = 'DASHBOARD_BORROWER',
  textTop = t('INFO_GLOBAL_CONGRATS_WILL_PROCESS'),
  textBottom = t('INFO_GLOBAL_CHECK_LATER'),
  line,
  action,
  type,
}: ScreenParams['NotificationSuccess']) {
  useBackAction(null);
  // The order matters: `action` runs within the press, and the timer moves the navigation behind
  // it, so whatever the action changes at once is in place before the next screen opens. If it
  // throws, the timer is never set and the page stays. A promise that it returns is not awaited.
  const leave = () => {
    action?.();
    setTimeout(() => RouterDirector(goTo, { from: 'notificationSuccess' }), 0);
  };
  const isComplete = type === AppConstants.UPL_DATA_COMPLETE;
  return (
    <FirstLook>
      <PageContainer>
        <Message
          picture={
            isComplete ? (
              <Image imageSource={Images.GifApprovalOk} imageStyle={{ width: 150, height: 150 }} />
            ) : (
              <DoneMark />
            )
          }
          title={textTop}
          text={textBottom}
        />
        <Foot line={line} button={{ label: t('LABEL_GLOBAL_CAPS_CLOSE'), action: leave }} />
      </PageContainer>
    </FirstLook>
  );
}
