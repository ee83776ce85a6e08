import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { CardRow } from '../../components/CardRow';
import { Foot } from '../../components/Foot';
import { Page } from '../../components/Page';
import { Images } from '../../components/theme/images';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { loginStore } from '../../core/stores/loginStore';
import { saldoVA } from '../../features/serverData/balances';
import { singleLogin } from '../../features/session/singleLogin';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';
import { postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asList, asRecord } from '../../network/readAnswer';
import { emoneyStore } from './emoney/emoneyStore';

type Flag = 'loaderMenu' | 'loaderMenuSimulation';

/** Whether e-money is on offer. Any answer, also none, ends the wait for the first one. */
function useEmoney(endpoint: Endpoint, flag: Flag, fields?: Record<string, unknown>): boolean {
  const [isOffered, setIsOffered] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each visit.
  useEffect(() => {
    let isOpen = true;
    void postAPIBackground(endpoint, { fields }).then(answer => {
      emoneyStore[flag] = false;
      const menu = answer.kind === 'answer' ? asList(asRecord(answer.data).listMenu) : [];
      if (isOpen) setIsOffered(menu.includes('UANG_ELEKTRONIK'));
    });
    return () => {
      isOpen = false;
    };
  }, []);
  return isOffered;
}

interface MenuProps {
  electricity: () => void;
  phone: () => void;
  /** Only where it is on offer. */
  emoney?: () => void;
  isWaiting: boolean;
  history: () => void;
  back?: () => void;
  prompt?: React.ReactNode;
}

const Menu = ({ electricity, phone, emoney, isWaiting, history, back, prompt }: MenuProps) => (
  <Page
    title={t('prepaid_purchase')}
    back={back}
    foot={<Foot button={{ label: t('prepaid_purchase_history'), action: history }} />}
  >
    <CardRow picture={Images.IcoPurchasePLN} title="PLN" action={electricity} />
    <CardRow picture={Images.IcoPurchasePulsa} title="Pulsa" action={phone} />
    {emoney && <CardRow picture={Images.IcoPurchaseE_money} title="Uang Elektronik" action={emoney} />}
    {isWaiting && <ActivityIndicator indicatorSize={24} />}
    {prompt}
  </Page>
);

/** What can be paid from the wallet, and what was. */
export const PurchasePrepaid = observer(function PurchasePrepaid() {
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  const fields = { accountCategory: loginStore.userType };
  const hasEmoney = useEmoney(Endpoints.ACTIVE_MENU_UE, 'loaderMenu', fields);
  useEffect(() => singleLogin(() => void saldoVA({ quiet: true }), 0), []);
  const open = loginStore.telephone ? () => RouterDirector(RouteConstants.PURCHASE_PREPAID_HISTORY) : askToSignIn;
  return (
    <Menu
      electricity={() => RouterDirector(RouteConstants.PURCHASE_PREPAID_PLN)}
      phone={() => RouterDirector(RouteConstants.PURCHASE_PREPAID_PULSA)}
      emoney={hasEmoney ? () => RouterDirector(RouteConstants.PURCHASE_PREPAID_EMONEY) : undefined}
      isWaiting={emoneyStore.loaderMenu}
      history={open}
      back={() => RouterDirector(RouteConstants.DASHBOARD_BORROWER)}
      prompt={signInPrompt}
    />
  );
});

/** The same for guests, who may look. */
export const PurchasePrepaidNoLogin = observer(function PurchasePrepaidNoLogin() {
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  const hasEmoney = useEmoney(Endpoints.PREPAID_PURCHASE_SIMULATION, 'loaderMenuSimulation');
  return (
    <Menu
      electricity={() => RouterDirector(RouteConstants.PURCHASE_PREPAID_PLN_NO_LOGIN)}
      phone={() => RouterDirector(RouteConstants.PURCHASE_PREPAID_PULSA_NO_LOGIN)}
      emoney={hasEmoney ? () => RouterDirector(RouteConstants.PURCHASE_PREPAID_EMONEY, { dummy: true }) : undefined}
      isWaiting={emoneyStore.loaderMenuSimulation}
      history={askToSignIn}
      prompt={signInPrompt}
    />
  );
});
