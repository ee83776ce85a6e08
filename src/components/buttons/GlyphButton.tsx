import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../Icon';
import type { material } from '../theme/glyphs';
import { Button } from './Button';

export type MaterialIcon = keyof typeof material;

interface Props {
  name?: MaterialIcon;
  color: string;
  action?: () => void;
  label?: string;
  /** In place of the icon. */
  children?: ReactNode;
}

/** An icon in the bar; the place that answers to a tap is wider than the icon. */
export function GlyphButton({ name, color, action, label, children }: Props) {
  if (!name && !children) return null;
  return (
    <Button label={label} action={action} buttonStyle={styles.button}>
      {children ?? <Icon iconType="material" iconName={name} iconColor={color} iconSize={26} />}
    </Button>
  );
}

const styles = StyleSheet.create({ button: { width: 55, minHeight: 50, justifyContent: 'center' } });
