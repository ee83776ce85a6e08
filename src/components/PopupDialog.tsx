import type { ReactNode } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { Modal } from './Modal';

interface Props {
  dialogShow?: boolean;
  dialogOnDismiss?: () => void;
  /** A share of the screen's width or height up to 1, or points. */
  width?: number;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  label?: string;
  children?: ReactNode;
}

const measure = (size?: number): DimensionValue | undefined =>
  size !== undefined && size <= 1 ? `${size * 100}%` : size;

/** For tables and other things to read; a tap outside puts it away. */
export function PopupDialog({
  dialogShow,
  dialogOnDismiss,
  width = 0.9,
  height,
  containerStyle,
  label,
  children,
}: Props) {
  return (
    <Modal
      modalVisible={dialogShow}
      modalClose={dialogOnDismiss}
      width={measure(width)}
      height={measure(height) ?? 'auto'}
      modalStyle={[{ maxHeight: '90%' }, containerStyle]}
      label={label}
    >
      {children}
    </Modal>
  );
}
