import { useEffect } from 'react';
import { Text } from 'react-native';
import type { PdfFrameProps } from '../abilities';

/** How many of the next documents don't arrive. */
export const documents = { lost: 0 };

export function PdfFrame({ address, title = 'PDF', onLoaded, onFailed }: PdfFrameProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a document loads once
  useEffect(() => (documents.lost-- > 0 ? onFailed() : onLoaded?.()), [address]);
  return <Text accessibilityLabel={title}>{address}</Text>;
}
