import { useEffect } from 'react';
import { Text } from 'react-native';
import type { WebFrameProps } from '../abilities';
import { isAllowedPage } from './isAllowedPage';

/** Shows the address or the bare text, so that tests can read it. */
export function WebFrame({ address, html, title, onLoaded, onFailed }: WebFrameProps) {
  const allowed = address === undefined || isAllowedPage(address);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page loads once
  useEffect(() => (allowed ? onLoaded?.() : onFailed?.()), [address, html]);
  return allowed ? <Text accessibilityLabel={title}>{address ?? html?.replace(/<[^>]*>/g, '')}</Text> : null;
}
