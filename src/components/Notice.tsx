import { StyleSheet, View } from 'react-native';
import { TextButton } from './buttons/TextButton';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

export type Tone = 'info' | 'wrong' | 'done' | 'doubtful';

/** What each tone looks like; the sign says the same as the colour. */
export const tones: Record<Tone, { ground: string; sign: string; words: string; icon: IconName }> = {
  info: {
    ground: Colors.ICON_BACKGROUND,
    sign: Colors.BUTTON_V2_BLUE,
    words: Colors.MAIN_PRIMARY,
    icon: { iconType: 'material', iconName: 'info-outline' },
  },
  wrong: {
    ground: Colors.RED_SOFT,
    sign: Colors.DARK_RED,
    words: Colors.DARK_RED,
    icon: { iconType: 'material', iconName: 'error-outline' },
  },
  done: {
    ground: Colors.GREEN_SOFT,
    sign: Colors.GREEN,
    words: Colors.GREEN,
    icon: { iconType: 'material', iconName: 'check-circle' },
  },
  doubtful: {
    ground: Colors.AMBER_SOFT,
    sign: Colors.AMBER,
    words: Colors.AMBER,
    icon: { iconType: 'material', iconName: 'schedule' },
  },
};

interface Props {
  tone?: Tone;
  /** What happened, in bold. */
  title?: string;
  /** What became of the borrower's data or money, and what to do now. */
  text?: string;
  /** The way on. */
  way?: { label: string; action: () => void };
}

/** A coloured strip in a page that says how things stand. */
export function Notice({ tone = 'info', title, text, way }: Props) {
  const { ground, sign, words, icon } = tones[tone];
  return (
    <View style={[styles.notice, { backgroundColor: ground }]}>
      <Icon {...icon} iconSize={24} iconColor={sign} />
      <View style={styles.words}>
        <Text
          role={tone === 'wrong' ? 'alert' : undefined}
          kind="small"
          textColor={words}
          textLabel={
            <>
              {title && <Text textLabel={title} kind="small" strong textColor={words} />}
              {title && text ? ` ${text}` : text}
            </>
          }
        />
        {way && <TextButton text={way.label} action={way.action} style={styles.way} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: Sizes.bdr_rds_1 },
  words: { flex: 1, paddingVertical: 3 },
  way: { alignSelf: 'flex-start', paddingHorizontal: 0 },
});
