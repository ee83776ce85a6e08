/*
 * Shows the chosen bill above the list of ways to pay, which the server names. The names are asked
 * for once the screen is mounted, and useNewest holds the answer, the failure and the refusal that
 * the render chooses between. ChosenBill loads its own data, so a failure of the list leaves the
 * bill in sight.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNewest, Waiting } from '../../components/form';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { LoadAgain } from '../../components/LoadAgain';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import type { Refusal } from '../../core/Refusal';
import { TermConditionAndVersion } from '../../features/serverTexts/TermConditionAndVersion';
import { t } from '../../i18n/t';
import { accepted, refusalOf } from '../../network/accepted';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asFilled, listOf, recordOf } from '../../network/readAnswer';
import { ChannelRow } from './ChannelRow';
import { ChosenBill } from './ChosenBill';

/**
 * Gives the names, a refusal, or whatever refusalOf makes of an answer that is neither.
 */
async function loadChannels(): Promise<string[] | Refusal | undefined> {
  const answer = await postAPIBackground(Endpoints.BORROWER_LIST_HOW_TO_PAY, {
    reads: recordOf({ data: listOf(asFilled) }),
  });
  // An accepted empty list stays a list, as ?? passes over null and undefined only. The screen
  // then shows no rows, and neither the waiting sign nor the button to load again.
  return accepted(answer)?.value.data ?? refusalOf(answer);
}

/** The chosen bill with the account it is paid to, and the guides for every way to pay. */
export function HowToPayBankOption() {
  const { value: channels, hasFailed, refusal, ask } = useNewest(loadChannels);
  // The void keeps the result of ask from React, which would take a returned value for a cleanup
  // function.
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

const styles = StyleSheet.create({
  rest: { flex: 1 },
  channels: { padding: 16 },
  title: { marginBottom: 8 },
});
