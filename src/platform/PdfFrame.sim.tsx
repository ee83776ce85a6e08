/*
 * Stands in for the PDF viewer: shows the address as text and reports it loaded after drawing, and
 * again when the address changes.
 */
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { PdfFrameProps } from './abilities';

export function PdfFrame({ address, title = 'PDF', onLoaded }: PdfFrameProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a document loads once
  useEffect(() => onLoaded?.(), [address]);
  return <Text accessibilityLabel={title}>{address}</Text>;
}
