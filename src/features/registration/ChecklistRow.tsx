/*
 * Draws one row of a registration's checklist as a button with an icon, a title and its state. The
 * server's code picks the icon and the reason from a table, unless the step brings its own.
 * Whether the section is valid, and then whether it is mandatory, decides colour, sign and
 * wording. The row keeps no state and never calls the step's open itself: a tap runs only the
 * action it was given.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Icon, type IconName } from '../../components/Icon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';

interface Sign {
  icon: IconName;
  /** What the section is for. */
  why: TextKey;
}

/** The sections that several products have, by the server's names. */
const sections = {
  PERSONAL_DATA_TITLE: { icon: { iconName: 'user' }, why: 'why_personal' },
  PERSONAL_INFORMATION_DATA_TITLE: { icon: { iconName: 'id-card' }, why: 'why_domicile' },
  PERSONAL_EMPLOYMENT_DATA_TITLE: { icon: { iconName: 'briefcase' }, why: 'why_employment' },
  PERSONAL_BUSINESS_TITLE: { icon: { iconName: 'user' }, why: 'why_business' },
  PERSONAL_BANK_DATA_TITLE: { icon: { iconName: 'credit-card' }, why: 'why_bank' },
  PERSONAL_FAMILY_CONTACT_DATA_TITLE: { icon: { iconName: 'users' }, why: 'why_contacts' },
  PERSONAL_PHOTO_DATA_TITLE: { icon: { iconName: 'image' }, why: 'why_documents' },
} satisfies Record<string, Sign>;

/**
 * Taken from the table's keys, so a section added there needs only a function in Steps, and one
 * missing there must bring icon and reason.
 */
type SectionCode = keyof typeof sections;
type Open = () => unknown;

/** What a tap on each section does. One that a single product has brings its sign along. */
export type Steps<Code extends string> = { [C in Code]: C extends SectionCode ? Open : Sign & { open: Open } };

export type Step = Open | (Sign & { open: Open });

interface Props {
  code: string;
  /** The section's title. */
  list: string;
  valid: boolean;
  mandatory: boolean;
  step?: Step;
  action: () => void;
}

/** A section that is done is low; an open one says what it is for. */
export function ChecklistRow({ code, list, valid, mandatory, step, action }: Props) {
  // A code that the table doesn't have still gets a row, with the user icon and no reason.
  const known =
    code in sections ? sections[code as SectionCode] : { icon: { iconName: 'user' } as const, why: undefined };
  // A plain function or a missing step falls back to the table.
  const { icon, why } = typeof step === 'object' ? step : known;
  // Valid is asked first: a filled optional section shows the check, not the minus. An empty one
  // gets the cross if mandatory, otherwise the minus.
  const [colour, sign, state] = valid
    ? ([Colors.WHITE, 'check', 'LABEL_GLOBAL_DATA_OCCUPIED'] as const)
    : mandatory
      ? ([legible(Colors.RED), 'times', 'LABEL_GLOBAL_CANNOT_EMPTY'] as const)
      : ([Colors.TEXT, 'minus', 'LABEL_GLOBAL_OPTIONAL'] as const);
  const words = { color: colour };
  // The spoken label follows title, state, reason; the filter drops the reason where the section
  // is done or has none. In the styles done comes last, so that its green border wins over the
  // white one.
  return (
    <Button
      action={action}
      label={[list, t(state), !valid && why && t(why)].filter(Boolean).join(', ')}
      buttonStyle={[styles.row, { borderColor: colour }, valid && styles.done]}
    >
      <Icon {...icon} iconSize={22} iconColor={colour} iconStyle={styles.icon} />
      <View style={[styles.words, valid && styles.low]}>
        <Text textLabel={list} kind="body" strong textStyle={words} />
        {!valid && why && <Text textLabel={t(why)} kind="small" />}
        <Text textLabel={t(state)} kind="small" strong={!valid} textStyle={words} />
      </View>
      <Icon iconName={sign} iconSize={20} iconColor={colour} />
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: Sizes.bdr_rds_1,
    backgroundColor: Colors.WHITE,
  },
  done: { backgroundColor: legible(Colors.GREEN), borderColor: legible(Colors.GREEN) },
  icon: { width: 28, textAlign: 'center' },
  words: { flex: 1, gap: 2 },
  low: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
});
