import { View, type ViewProps } from 'react-native';
import { useSettled } from './useSettled';

/** A view whose content takes no tap before it has settled. */
export const Settling = (props: ViewProps) => (
  <View {...props} collapsable={false} pointerEvents={useSettled() ? 'auto' : 'box-only'} />
);
