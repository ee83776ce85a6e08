/*
 * Renders a payment guide as a page of sections, each a run of bulleted steps with a numbered
 * heading. The guide's own texts arrive as translation keys and are translated while rendering.
 * The step whose position matches `accountAt` is framed and also shows the account to pay into.
 * The name and number in that block aren't props: observer components read them from stores.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FooterHelp } from '../../components/home/FooterHelp';
import { Icon } from '../../components/Icon';
import { Page } from '../../components/Page';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { settings } from '../../core/settings';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { Bullet } from './InfoCard';
import { VirtualAccount } from './VirtualAccount';

/**
 * Headings by index from 0, so the third step gets 'deposit_step_3'. From a ninth step on, the
 * fallback in `PaymentGuide` would repeat 'deposit_step_8', so a longer guide needs more entries
 * here.
 */
const numbers = [
  'deposit_step_1',
  'deposit_step_2',
  'deposit_step_3',
  'deposit_step_4',
  'deposit_step_5',
  'deposit_step_6',
  'deposit_step_7',
  'deposit_step_8',
] as const;

export interface PaymentGuideProps {
  title: TextKey;
  sections: {
    /**
     * Doubles as the React key of its section, so two sections of one guide can't share a title.
     */
    title: TextKey;
    /**
     * Each is the React key of its row as well and must not occur twice in a section.
     */
    steps: TextKey[];
    /** The step, counted from 1, at which the account's number is needed. */
    accountAt: number;
  }[];
}

/** One way to pay, step by step, with the number where it is needed. */
export const PaymentGuide = ({ title, sections }: PaymentGuideProps) => (
  <Page title={t(title)} foot={<FooterHelp />}>
    {sections.map(({ title: heading, steps, accountAt }) => (
      <View key={heading} style={styles.section}>
        <Text role="heading" textLabel={t(heading)} />
        {steps.map((step, index) => (
          <View key={step} style={[styles.step, index + 1 === accountAt && styles.framed]}>
            <Bullet />
            <View style={styles.words}>
              <Text textLabel={t(numbers[index] ?? 'deposit_step_8')} kind="body" strong />
              <Text textLabel={t(step, settings.repaymentBank)} kind="body" />
              {index + 1 === accountAt && <Account />}
            </View>
          </View>
        ))}
      </View>
    ))}
  </Page>
);

/**
 * `PaymentGuide` is a plain function, so the store is read in an observer of its own, which
 * redraws when the name changes.
 */
const Account = observer(function Account() {
  return (
    <View style={styles.account}>
      <View style={styles.owner}>
        <Icon iconType="material" iconName="person" iconSize={22} iconColor={Colors.BUTTON_V2_BLUE} />
        <Text textLabel={informationStoreBorrower.name} kind="body" strong textStyle={styles.words} />
      </View>
      <VirtualAccount outlined />
    </View>
  );
});

/**
 * The frame keeps the words in line with the other steps: 12 of padding and 1 of border make the
 * 13 that `step` has.
 */
const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 16 },
  step: { flexDirection: 'row', gap: 12, paddingHorizontal: 13 },
  framed: {
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
  },
  words: { flex: 1 },
  account: { gap: 12, marginTop: 8 },
  owner: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
