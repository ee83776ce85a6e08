import { useEffect } from 'react';
import { Text } from 'react-native';
import type { PdfFrameProps } from './abilities';

/** Addresses that give no document. */
export const brokenDocuments = new Set<string>();

export function PdfFrame({ address, title = 'PDF', onLoaded, onFailed }: PdfFrameProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a document loads once
  useEffect(() => (brokenDocuments.has(address) ? onFailed() : onLoaded?.()), [address]);
  return <Text accessibilityLabel={title}>{address}</Text>;
}
