import { StyleSheet } from 'react-native';
import { Button } from '../Button';
import { Icon } from '../Icon';
import type { material } from '../theme/glyphs';

export type MaterialIcon = keyof typeof material;

interface Props {
  name?: MaterialIcon;
  color: string;
  action?: () => void;
  label?: string;
}

/** An icon in the bar; the place that answers to a tap is wider than the icon. */
export function GlyphButton({ name, color, action, label }: Props) {
  if (!name) return null;
  return (
    <Button label={label} action={action} buttonStyle={styles.button}>
      <Icon iconType="material" iconName={name} iconColor={color} iconSize={26} />
    </Button>
  );
}

const styles = StyleSheet.create({ button: { width: 55, minHeight: 50, justifyContent: 'center' } });
