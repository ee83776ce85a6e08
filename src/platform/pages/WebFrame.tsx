import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebFrameProps } from '../abilities';
import { openLink } from '../links/links';
import { htmlPage } from './htmlPage';
import { isAllowedPage } from './isAllowedPage';
import { usePageTime } from './usePageTime';

/** Numbers and addresses of a page lead to the dialler and the mail app, which ask before they do anything. */
const isContact = (url: string) => /^(tel|mailto):/i.test(url);

/** A stranger's page: no scripts of the app's, no files, nothing kept, https only. */
export function WebFrame({ address, html, title, onLoaded, onFailed, onMoved }: WebFrameProps) {
  const allowed = address === undefined || isAllowedPage(address);
  const stopTime = usePageTime(address ?? html, allowed, onFailed);
  if (!allowed) return null;
  return (
    <WebView
      accessibilityLabel={title}
      source={address === undefined ? { html: htmlPage(html) } : { uri: address }}
      style={styles.page}
      startInLoadingState
      incognito
      javaScriptEnabled={address !== undefined}
      allowFileAccess={false}
      geolocationEnabled={false}
      mixedContentMode="never"
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isContact(url)) void openLink(url);
        return url.startsWith('about:') || isAllowedPage(url);
      }}
      onNavigationStateChange={({ url }) => onMoved?.(url)}
      onLoadEnd={stopTime}
      onLoad={onLoaded}
      onError={onFailed}
      onHttpError={onFailed}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
