import { DoneMark } from '../../../components/DoneMark';
import { Foot } from '../../../components/Foot';
import { Message } from '../../../components/Message';
import { Notice } from '../../../components/Notice';
import { Page } from '../../../components/Page';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { t } from '../../../i18n/t';
import { SummaryRows } from './SummaryRows';

const toMenu = () => RouterDirector('PURCHASE_PREPAID');

/** A paid top-up, and what the borrower still has to do with his card. */
export const NotifPrepaid = ({
  textTop = t('INFO_GLOBAL_CONGRATS_WILL_PROCESS'),
  textBottom = t('INFO_GLOBAL_WAIT_CHECK_PURCHSEHISTORY'),
}: ScreenParams['notifPrepaid']) => (
  <Page
    title={t('HEADER_EMONEY')}
    look="navy"
    back={toMenu}
    foot={<Foot button={{ label: t('LABEL_GLOBAL_CAPS_CLOSE'), action: toMenu }} />}
  >
    <Message picture={<DoneMark />} title={textTop} text={textBottom}>
      <SummaryRows typeWord="Top-Up" />
      <Notice text={t('NOTIF_UE_SUCCES')} />
    </Message>
  </Page>
);
