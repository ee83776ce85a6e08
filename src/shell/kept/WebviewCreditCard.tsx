/*
 * Shows a payment page and decides from each address it moves to which header buttons are offered.
 * `WebPage` reports the moves to `follow`, whose state redraws the header.
 */
import { useState } from 'react';
import { Button } from '../../components/buttons/Button';
import { BackButton } from '../../components/headers/HeaderButtons';
import { Icon } from '../../components/Icon';
import { HeaderBar } from '../../components/parts/HeaderBar';
import { Colors } from '../../components/theme/colors';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { settings } from '../../core/settings';
import { t } from '../../i18n/t';
import { WebPage } from '../webviews/WebPage';

/**
 * Turns back two escapes and leaves others as they are: `a%20b%7Cc` becomes `a b|c`.
 */
const readable = (address: string) => address.replaceAll('%20', ' ').replaceAll('%7C', '|');
/**
 * Goes to the dashboard instead of one page back.
 */
const closePayment = () => RouterDirector('DASHBOARD_BORROWER');

/** A card payment: one may go back before it has begun and close it when it is over, but do neither on the way. */
export function WebviewCreditCard({ url }: ScreenParams['WebviewCreditCard']) {
  // Holds until the first move is reported: back is offered, close is not.
  const [buttons, setButtons] = useState({ back: true, close: false });
  const title = t('CREDIT_CARD_TITLE');
  // An address on the gateway's host that doesn't contain `url` shows neither button. One on
  // another host, again without `url`, shows close alone.
  const follow = (address: string) =>
    setButtons({ back: readable(address).includes(url), close: !address.includes(settings.paymentGatewayHost) });
  const header = (
    <HeaderBar
      textLabel={title}
      left={buttons.back && <BackButton color={Colors.WHITE} action={PagePop} />}
      right={
        buttons.close && (
          <Button label={t('kit_close')} action={closePayment} buttonStyle={{ justifyContent: 'center', width: 50 }}>
            <Icon iconType="material" iconName="close" iconSize={30} iconColor={Colors.WHITE} />
          </Button>
        )
      }
    />
  );
  return <WebPage header={header} title={title} address={url} onMoved={follow} />;
}
