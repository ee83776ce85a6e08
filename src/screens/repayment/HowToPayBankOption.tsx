import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNewest, Waiting } from '../../components/form';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { LoadAgain } from '../../components/LoadAgain';
import { PageContainer } from '../../components/PageContainer';
import { Figure, Panel, PanelRow } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { unbroken } from '../../components/unbroken';
import { rupiah } from '../../core/formatters';
import type { Refusal } from '../../core/Refusal';
import { dataPenghasilanStore } from '../../core/stores/dataPenghasilanStore';
import { TermConditionAndVersion } from '../../features/serverTexts/TermConditionAndVersion';
import { t } from '../../i18n/t';
import { accepted, refusalOf } from '../../network/accepted';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asFilled, listOf, recordOf } from '../../network/readAnswer';
import { ChannelRow } from './ChannelRow';
import { VirtualAccount } from './VirtualAccount';

async function loadChannels(): Promise<string[] | Refusal | undefined> {
  const answer = await postAPIBackground(Endpoints.BORROWER_LIST_HOW_TO_PAY, {
    reads: recordOf({ data: listOf(asFilled) }),
  });
  return accepted(answer)?.value.data ?? refusalOf(answer);
}

/** The chosen bill with the account it is paid to, and the guides for every way to pay. */
export function HowToPayBankOption() {
  const { value: channels, hasFailed, refusal, ask } = useNewest(loadChannels);
  useEffect(() => void ask(), [ask]);
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('LABEL_ICON_GLOBAL_HOW_TO_PAY')} />
      <ScrollView style={styles.rest}>
        <ChosenBill />
        <View style={styles.channels}>
          <Text role="heading" textLabel={t('LABEL_HOW_TO_PAY_TITLE')} textStyle={styles.title} />
          {channels?.map(name => (
            <ChannelRow key={name} name={name} />
          ))}
          {!channels && (hasFailed ? <LoadAgain action={ask} refusal={refusal} /> : <Waiting />)}
        </View>
        <TermConditionAndVersion />
      </ScrollView>
      <FooterDashboard />
    </PageContainer>
  );
}

/** What is owed, by when, and where to pay it. */
const ChosenBill = observer(function ChosenBill() {
  const bill = dataPenghasilanStore.selectedLoan;
  if (!bill) return null;
  return (
    <Panel>
      <Text textLabel={bill.productName} kind="title" textColor={Colors.WHITE} />
      <PanelRow>
        <Figure
          large
          label={t('LABEL_GLOBAL_BILL')}
          value={rupiah(bill.totalTagihan)}
          note={bill.penalty ? t('home_penalty', { amount: unbroken(rupiah(bill.penalty)) }) : undefined}
        />
        <Figure label={t('home_due_on')} value={bill.dueDate || '-'} />
      </PanelRow>
      <View style={styles.account}>
        <VirtualAccount />
      </View>
    </Panel>
  );
});

const styles = StyleSheet.create({
  rest: { flex: 1 },
  channels: { padding: 16 },
  title: { marginBottom: 8 },
  account: { gap: 12, padding: 12, borderRadius: Sizes.bdr_rds_1, backgroundColor: Colors.WHITE },
});
