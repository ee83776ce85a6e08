import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from './Icon';
import { type Tone, tones } from './Notice';
import { Text } from './Text';

interface Props {
  /** What was done has a picture of its own: `DoneMark`. */
  tone?: Exclude<Tone, 'done'>;
  /** In place of the tone's own. */
  icon?: IconName;
  /** In place of the sign. */
  picture?: ReactNode;
  /** How it stands. */
  title?: string;
  /** What that means for the borrower, and what to do now. */
  text?: string;
  /** Steps or a notice below the text. */
  children?: ReactNode;
}

/** Fills a page that has one thing to say; the way on is the page's button. */
export function Message({ tone = 'info', icon, picture, title, text, children }: Props) {
  const look = tones[tone];
  return (
    <View style={styles.page}>
      {picture ?? (
        <View style={[styles.disc, { backgroundColor: look.ground }]}>
          <Icon {...(icon ?? look.icon)} iconSize={80} iconColor={look.sign} />
        </View>
      )}
      {title ? <Text role="heading" textLabel={title} kind="large" textFontAlign="center" /> : null}
      {text ? <Text textLabel={text} kind="body" textFontAlign="center" /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  disc: { width: 144, height: 144, borderRadius: 72, alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
});
