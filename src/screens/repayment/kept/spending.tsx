/*
 * Defines three screens that spend the virtual account's balance: on the wallet, on the running
 * loans, or as a transfer to a bank account. Each asks for fresh balances when it appears, then
 * hands `SpendBalance` its submission, its panel and whatever stands in the way. `SpendBalance`
 * asks for confirmation and sends the amount, and calls `onDone` only when the status is the one
 * that means done. The balances are shared through `onBoardingBorrowerStore`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNewest, Waiting } from '../../../components/form';
import { LoadAgain } from '../../../components/LoadAgain';
import { Figure, Panel, PanelRow } from '../../../components/Panel';
import { Text } from '../../../components/Text';
import { tellNatively } from '../../../core/dialogs';
import { money, rupiah } from '../../../core/formatters';
import { openOutcome, RouterDirector } from '../../../core/navigation/RouterDirector';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { onBoardingBorrowerStore } from '../../../core/stores/onBoardingBorrowerStore';
import { getWallet, saldoVA } from '../../../features/serverData/balances';
import { t } from '../../../i18n/t';
import { accepted, refusalOf, tellMissing } from '../../../network/accepted';
import { postAPIEncryptBackgroundV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asId, asText, listOf, recordOf } from '../../../network/readAnswer';
import { SpendBalance } from './SpendBalance';

/**
 * Goes to the dashboard from the dialog's callback, so that the message can be read first.
 */
const tellAndGoHome = (message: string) =>
  void tellNatively(t('LABEL_GLOBAL_INFO'), message, () => RouterDirector('DASHBOARD_BORROWER'));

const Question = ({ text }: { text: string }) => <Text textLabel={text} kind="body" />;

/**
 * An observer of its own that reads the balance itself. `write` sets the format: `rupiah` unless a
 * screen passes another, as the loan payment does with `money`.
 */
const Balance = observer(({ write = rupiah }: { write?: typeof rupiah }) => (
  <Figure large label={t('balance_va')} value={write(onBoardingBorrowerStore.saldoVA)} />
));

/** Adds the balance to the wallet from which purchases are paid. */
export const BorrowerWithdrawVa1 = observer(function BorrowerWithdrawVa1() {
  // Both are needed for the sum below; they are asked side by side, and either may come first.
  useEffect(() => {
    void getWallet();
    void saldoVA();
  }, []);
  const { saldoVA: balance, wallet } = onBoardingBorrowerStore;
  // '' means not known yet. Without the check `Number('')` would count it as 0 and show a sum that
  // is too low. `Number` also keeps two strings from being joined: '50000' and '20000' give 70000,
  // not '5000020000'.
  const sum = balance === '' || wallet === '' ? null : Number(balance) + Number(wallet);
  return (
    <SpendBalance
      title={t('balance_top_up')}
      submit="BORROWER_WITHDRAW_DANA_PULSA2"
      onDone={tellAndGoHome}
      panel={
        <Panel>
          <PanelRow>
            <Balance />
            <Figure label={t('balance_wallet_now')} value={rupiah(wallet)} />
          </PanelRow>
        </Panel>
      }
    >
      <Question text={t('balance_top_up_question')} />
      <View>
        <Figure onWhite large label={t('balance_wallet_then')} value={rupiah(sum)} />
      </View>
    </SpendBalance>
  );
});

/**
 * The answer wraps the loans in `product`; of each only the id, for the payment, and the name, for
 * the list, are read.
 */
const readLoans = recordOf({ product: listOf(recordOf({ loanId: asId, productName: asText })) });

/**
 * Gives the loans, or else what `refusalOf` makes of the answer. An empty list is a result too,
 * and is kept apart from a failure.
 */
async function loadLoans() {
  const answer = await postAPIEncryptBackgroundV2(Endpoints.BORROWER_LOAN_LIST, { reads: readLoans });
  tellMissing(answer, 'SALDO VA');
  return accepted(answer)?.value.product ?? refusalOf(answer);
}

/** Pays the running loans. */
export const BorrowerWithdrawVa2 = observer(function BorrowerWithdrawVa2() {
  // `ask` loads the loans on the first showing and again from `LoadAgain`. Until there are loans
  // the screen shows `Waiting`, or `LoadAgain` once asking has failed.
  const { value: loans, hasFailed, refusal, ask } = useNewest(loadLoans);
  useEffect(() => {
    void ask();
    void saldoVA();
  }, [ask]);
  // Three cases: loans not loaded give 'balance_loans_unknown', an empty list gives
  // 'balance_no_loans', and one loan or more gives undefined, which clears the way. `SpendBalance`
  // looks at this before the balance, so nothing is sent while it isn't known which loans to pay.
  const trouble = loans ? (loans.length ? undefined : t('balance_no_loans')) : t('balance_loans_unknown');
  // The ids of all the loaded loans go along as one list; the user can't pick among them.
  return (
    <SpendBalance
      title={t('balance_pay')}
      submit="BORROWER_WITHDRAW_LOAN_PAYMENT2"
      data={{ loanId: loans?.map(({ loanId }) => loanId) }}
      trouble={trouble}
      onDone={tellAndGoHome}
      panel={
        <Panel>
          <Balance write={money} />
        </Panel>
      }
    >
      <Question text={t('balance_pay_question')} />
      <Text textLabel={t('balance_loans')} kind="title" />
      {loans?.map(({ loanId, productName }) => (
        <Text key={String(loanId)} textLabel={productName} kind="body" />
      ))}
      {!loans && (hasFailed ? <LoadAgain action={ask} refusal={refusal} /> : <Waiting />)}
    </SpendBalance>
  );
});

/** Sends the balance to the borrower's own account. */
export const BorrowerWithdrawVa3 = observer(function BorrowerWithdrawVa3() {
  // Only the balance is asked for; the account's number and owner are taken from the store as they
  // stand.
  useEffect(() => void saldoVA(), []);
  const { accountNumber, name } = informationStoreBorrower;
  const { saldoVA: balance } = onBoardingBorrowerStore;
  // Opens an outcome screen with the server's message instead of the dialog that the other two
  // use.
  const showResult = (textBottom: string) =>
    openOutcome('NOTIFICATION_SUCCESS', { goTo: 'DASHBOARD_BORROWER', textBottom });
  // This submission reports success as 'BERHASIL', not as the default 'SUCCESS'; without `done` a
  // transfer that went through would be told like a refusal. `trouble` outranks the checks on the
  // balance in `SpendBalance`, so it is set only when there is money to send: with a balance of 0
  // or '' it stays undefined and the balance is named as the obstacle.
  return (
    <SpendBalance
      title={t('balance_transfer')}
      submit="BORROWER_WITHDRAW_TRANSFER_BANK2"
      done="BERHASIL"
      // An empty balance is told first.
      trouble={!accountNumber && Number(balance) > 0 ? t('balance_no_account') : undefined}
      onDone={showResult}
      panel={
        <Panel>
          <Balance />
        </Panel>
      }
    >
      <View style={styles.account}>
        <Figure onWhite label={t('balance_bank')} value="Bank Pravenko" />
        <Figure onWhite label={t('balance_account')} value={accountNumber || '-'} />
        <Figure onWhite label={t('balance_owner')} value={name || '-'} />
      </View>
      <Question text={t('balance_transfer_question')} />
      <View>
        <Figure onWhite large label={t('balance_va')} value={rupiah(balance)} />
      </View>
    </SpendBalance>
  );
});

const styles = StyleSheet.create({ account: { gap: 12 } });
