import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { Dialog } from '../../../components/Dialog';
import { Foot } from '../../../components/Foot';
import { Page } from '../../../components/Page';
import { TermConditionOneLine } from '../../../components/terms/TermConditionOneLine';
import { ValueRow } from '../../../components/ValueRow';
import { tell } from '../../../core/dialogs';
import { rupiah } from '../../../core/formatters';
import { onBoardingBorrowerStore } from '../../../core/stores/onBoardingBorrowerStore';
import { getWallet, saldoVA } from '../../../features/serverData/balances';
import { doubtStanding } from '../../../features/standing/lastStanding';
import { t } from '../../../i18n/t';
import { secureSubmit } from '../../../network/secureSubmit';
import type { SecureSubmitName } from '../../../network/secureSubmits';

interface Props {
  title: string;
  submit: SecureSubmitName;
  /** Goes along with the amount. */
  data?: object;
  /** What stands in the way, apart from the balance. */
  trouble?: string;
  /** The status that means done. */
  done?: string;
  onDone: (message: string) => void;
  panel?: ReactNode;
  children?: ReactNode;
}

/** Asked anew, as nobody knows what a lost answer has changed; until then there is no balance to spend, and no bill. */
function renewBalances(): void {
  doubtStanding();
  onBoardingBorrowerStore.saldoVA = '';
  void saldoVA({ quiet: true });
  void getWallet({ quiet: true });
}

/** Spends the whole balance of the virtual account in one of three ways, after a last question. */
export const SpendBalance = observer(function SpendBalance({
  title,
  submit,
  data,
  trouble,
  done = 'SUCCESS',
  onDone,
  panel,
  children,
}: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const { saldoVA: amount } = onBoardingBorrowerStore;
  const obstacle = amount === '' ? t('balance_unknown') : Number(amount) === 0 ? t('balance_empty') : undefined;

  /** Runs what may be done now, or says why it may not. */
  const whenReady = (next: () => void) => () => {
    const reason = trouble ?? obstacle;
    if (amount === '') void saldoVA({ quiet: true });
    if (reason) tell(reason);
    else next();
  };
  const send = async () => {
    const answer = await secureSubmit(submit, { ...data, amount });
    if (answer.kind === 'none' && answer.reason === 'withheld') return;
    renewBalances();
    if (answer.kind === 'none') return;
    if (answer.status !== done) {
      tell(answer.message);
      return;
    }
    close();
    onDone(answer.message);
  };
  return (
    <Page
      look="navy"
      title={title}
      panel={panel}
      foot={<Foot button={{ label: t('balance_agree'), action: whenReady(() => setIsAsking(true)) }} />}
    >
      {children}
      <TermConditionOneLine agreeLabel={t('prepaid_pruchase_agreement')} termLabel={t('terms_and_conditions')} />
      <Dialog
        visible={isAsking}
        close={close}
        title={title}
        second={{ label: t('VERIFICATION_VALID_PIN_DECLINE'), action: close }}
        button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: whenReady(() => void send()) }}
      >
        <ValueRow label={t('balance_va')} value={rupiah(amount)} />
        <TermConditionOneLine
          agreeLabel={t('prepaid_pruchase_agreement_new')}
          termLabel={t('terms_and_conditions_new')}
        />
      </Dialog>
    </Page>
  );
});
