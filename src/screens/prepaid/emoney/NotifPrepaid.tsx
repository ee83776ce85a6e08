/*
 * Confirms a top-up with its summary and a notice, and leads back to the prepaid menu. The caller
 * may replace both texts; the defaults step in only for one that is undefined, so an empty string
 * would be shown as it is.
 */
import { StyleSheet } from 'react-native';
import { FirstLook } from '../../../components/FirstLook';
import { Foot } from '../../../components/Foot';
import { Image } from '../../../components/Image';
import { Message } from '../../../components/Message';
import { Notice } from '../../../components/Notice';
import { Page } from '../../../components/Page';
import { Images } from '../../../components/theme/images';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { t } from '../../../i18n/t';
import { SummaryRows } from './SummaryRows';

/**
 * Shared by the back key and the button, so neither returns to the summary, where the same order
 * could be paid once more.
 */
const toMenu = () => RouterDirector('PURCHASE_PREPAID');

/** A paid top-up. The card stays empty until its owner has done his part. */
export const NotifPrepaid = ({
  textTop = t('INFO_GLOBAL_CONGRATS_WILL_PROCESS'),
  textBottom = t('INFO_GLOBAL_WAIT_CHECK_PURCHSEHISTORY'),
}: ScreenParams['notifPrepaid']) => (
  <FirstLook>
    <Page
      title={t('HEADER_EMONEY')}
      look="navy"
      back={toMenu}
      foot={<Foot button={{ label: t('LABEL_GLOBAL_CAPS_CLOSE'), action: toMenu }} />}
    >
      <Message
        picture={<Image imageSource={Images.GifCheck} imageStyle={styles.tick} />}
        title={textTop}
        text={textBottom}
      >
        <SummaryRows typeWord="Top-Up" />
        <Notice text={t('NOTIF_UE_SUCCES')} />
      </Message>
    </Page>
  </FirstLook>
);

const styles = StyleSheet.create({ tick: { width: 72, height: 72 } });
