/*
 * Draws the menu of prepaid purchases, once for whoever is signed in and once for guests. Both
 * variants hand their routes to the same plain layout, so they differ only in where a tap leads,
 * which e-money endpoint is asked, and what runs on opening. The e-money row asks the server by
 * itself whether it may appear; its waiting state lives in emoneyStore, under a flag of its own
 * for each variant.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { CardRow } from '../../components/CardRow';
import { Foot } from '../../components/Foot';
import { useNewest } from '../../components/form';
import { LoadAgain } from '../../components/LoadAgain';
import { Page } from '../../components/Page';
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { loginStore } from '../../core/stores/loginStore';
import { saldoVA } from '../../features/serverData/balances';
import { singleLogin } from '../../features/session/singleLogin';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';
import { postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asList, asRecord } from '../../network/readAnswer';
import { emoneyStore } from './emoney/emoneyStore';
import { tellUnanswered } from './unanswered';

interface EmoneyProps {
  endpoint: Endpoint<'none'>;
  /**
   * Left out for guests, whose endpoint is asked without an account category.
   */
  fields?: Record<string, unknown>;
  /** Any answer, also none, ends the wait for the first one. */
  flag: 'loaderMenu' | 'loaderMenuSimulation';
  action: () => void;
}

/** The way to e-money, where that is on offer. */
const Emoney = observer(function Emoney({ endpoint, fields, flag, action }: EmoneyProps) {
  const {
    value: isOffered,
    hasFailed,
    ask,
  } = useNewest(async () => {
    // The flag falls before the answer is looked at, so a request without an answer ends the
    // spinner too. The result keeps three cases apart: undefined for no answer, false for a list
    // without the entry, true for one that has it.
    const answer = await postAPIBackground(endpoint, { fields });
    emoneyStore[flag] = false;
    return answer.kind === 'none' ? undefined : asList(asRecord(answer.data).listMenu).includes('UANG_ELEKTRONIK');
  });
  useEffect(() => void ask(), [ask]);
  // The order matters: a failure offers another try first, then comes the row. With neither, the
  // flag decides between the spinner and false, which React draws as nothing, so a menu without
  // e-money leaves no gap.
  if (hasFailed) return <LoadAgain action={() => void ask()} />;
  if (isOffered) return <CardRow picture={Images.IcoPurchaseE_money} title="Uang Elektronik" action={action} />;
  return emoneyStore[flag] && <ActivityIndicator indicatorSize={24} />;
});

interface MenuProps {
  electricity: () => void;
  phone: () => void;
  emoney: ReactNode;
  history: () => void;
  back?: () => void;
  prompt: ReactNode;
}

/**
 * Holds no state and asks for nothing. The e-money row and the sign-in prompt come as ready nodes,
 * because each variant builds them from different hooks and endpoints.
 */
const Menu = ({ electricity, phone, emoney, history, back, prompt }: MenuProps) => (
  <Page
    title={t('prepaid_purchase')}
    back={back}
    foot={<Foot button={{ label: t('prepaid_purchase_history'), action: history, outlined: true }} />}
  >
    <CardRow picture={Images.IcoPurchasePLN} title="PLN" action={electricity} />
    <CardRow picture={Images.IcoPurchasePulsa} title="Pulsa" action={phone} />
    {emoney}
    {prompt}
  </Page>
);

/** What can be paid from the wallet, and what was. */
export const PurchasePrepaid = observer(function PurchasePrepaid() {
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  // Runs once per mount. The balance is asked for from the callback of singleLogin, not beside it.
  useEffect(() => {
    void singleLogin(() => void saldoVA({ quiet: true }));
  }, []);
  // Counts visits instead of mounts: whoever returns to a menu that stayed mounted is told again
  // while a purchase is still unanswered.
  useVisits(() => void tellUnanswered());
  return (
    <Menu
      electricity={() => RouterDirector('PURCHASE_PREPAID_PLN')}
      phone={() => RouterDirector('PURCHASE_PREPAID_PULSA')}
      emoney={
        <Emoney
          endpoint={Endpoints.ACTIVE_MENU_UE}
          fields={{ accountCategory: loginStore.userType }}
          flag="loaderMenu"
          action={() => RouterDirector('PURCHASE_PREPAID_EMONEY')}
        />
      }
      history={loginStore.telephone ? () => RouterDirector('PURCHASE_PREPAID_HISTORY') : askToSignIn}
      back={() => RouterDirector('DASHBOARD_BORROWER')}
      prompt={signInPrompt}
    />
  );
});

/** The same for guests, who may look. */
export function PurchasePrepaidNoLogin() {
  // Here the prompt serves the history button, which has nothing to open without an account.
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  return (
    <Menu
      electricity={() => RouterDirector('PURCHASE_PREPAID_PLN_NO_LOGIN')}
      phone={() => RouterDirector('PURCHASE_PREPAID_PULSA_NO_LOGIN')}
      emoney={
        <Emoney
          endpoint={Endpoints.PREPAID_PURCHASE_SIMULATION}
          flag="loaderMenuSimulation"
          action={() => RouterDirector('PURCHASE_PREPAID_EMONEY', { dummy: true })}
        />
      }
      history={askToSignIn}
      prompt={signInPrompt}
    />
  );
}
