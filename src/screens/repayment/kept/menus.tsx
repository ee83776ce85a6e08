/*
 * Leads in two steps to the ways of spending the virtual account's balance: a list of products,
 * then a menu with the balance on top. Both products open the same menu without a parameter, so
 * the choice isn't passed on. The menu asks for the balance when it appears and shows what the
 * store holds.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../../components/Image';
import { ListRow } from '../../../components/ListRow';
import { Page } from '../../../components/Page';
import { Figure, Panel } from '../../../components/Panel';
import { Text } from '../../../components/Text';
import { Images } from '../../../components/theme/images';
import { CapitalizedString, money } from '../../../core/formatters';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { loginStore } from '../../../core/stores/loginStore';
import { onBoardingBorrowerStore } from '../../../core/stores/onBoardingBorrowerStore';
import { saldoVA } from '../../../features/serverData/balances';
import { t } from '../../../i18n/t';

/**
 * Shared by both rows, which is why it takes no product.
 */
const openMenu = () => RouterDirector('BORROWER_WITHDRAW_VA_NAVIGATOR');

/** The products whose balance can be spent; both have the same one. */
export const BorrowerWithdrawListVa = () => (
  <Page look="navy" title={t('LABEL_GLOBAL_WITHDRAW_VA')}>
    <View>
      <ListRow title="Pedagang Pulsa" action={openMenu} />
      <ListRow title="UPL" action={openMenu} />
    </View>
  </Page>
);

/**
 * Pairs each label with the route it opens. `as const` keeps both as literal types, so the route
 * handed to `RouterDirector` is one of these three and not just a string. The route also serves as
 * the row's key and must be unique.
 */
const ways = [
  { text: 'balance_top_up', to: 'BORROWER_WITHDRAW_VA_1' },
  { text: 'balance_pay', to: 'BORROWER_WITHDRAW_VA_2' },
  { text: 'balance_transfer', to: 'BORROWER_WITHDRAW_VA_3' },
] as const;

/** The balance of the virtual account, and what it can be used for. */
export const BorrowerWithdrawVaNavigator = observer(function BorrowerWithdrawVaNavigator() {
  // Runs once, when the menu appears. The result isn't used here; the panel reads the store
  // instead.
  useEffect(() => void saldoVA(), []);
  // Built while the observer renders, so a change of the balance or the name in the stores redraws
  // it. `?? undefined` is there because `note` is optional and a null from the formatter has to
  // become an absent note.
  const panel = (
    <Panel>
      <Figure
        large
        label={t('balance_account_title')}
        value={money(onBoardingBorrowerStore.saldoVA)}
        note={CapitalizedString(loginStore.name) ?? undefined}
      />
    </Panel>
  );
  return (
    <Page look="navy" title={t('LABEL_GLOBAL_WITHDRAW_VA')} panel={panel}>
      <Image imageSource={Images.PravenkoLogo} imageStyle={styles.logo} label="Bank Pravenko" />
      <View>
        <Text textLabel={t('balance_used_for')} kind="body" />
        {ways.map(({ text, to }) => (
          <ListRow key={to} title={t(text)} action={() => RouterDirector(to)} />
        ))}
      </View>
    </Page>
  );
});

const styles = StyleSheet.create({ logo: { alignSelf: 'center', width: 140, height: 40 } });
