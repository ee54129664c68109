import { StyleSheet } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { FIXED, KEEPS_NOTHING } from './sealedWebView';
import type { WebPageProps } from './WebPageProps';

/** A page of the web inside a screen. It leaves nothing behind on the device. */
export function WebPage({
  url,
  testID,
  isPartOfScreen = false,
  isTransparent = false,
  hasStorage = false,
  onLoadingChange,
  onMessage,
  messagesFrom = url,
  mayOpen,
  renderLoading,
}: WebPageProps) {
  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    if (new URL(nativeEvent.url).origin === new URL(messagesFrom).origin)
      onMessage?.(nativeEvent.data);
  };
  return (
    <WebView
      source={{ uri: url }}
      testID={testID}
      style={[styles.page, isTransparent && styles.transparent]}
      bounces={false}
      {...(isPartOfScreen && FIXED)}
      {...KEEPS_NOTHING}
      domStorageEnabled={hasStorage}
      renderLoading={renderLoading}
      onLoadStart={() => onLoadingChange?.(true)}
      onLoadEnd={() => onLoadingChange?.(false)}
      onMessage={onMessage && receive}
      onShouldStartLoadWithRequest={mayOpen && (({ url }: { url: string }) => mayOpen(url))}
    />
  );
}

const styles = StyleSheet.create({
  // Drawn apart from the screen's own layer, or Android may crash while the screen moves.
  page: { opacity: 0.99, overflow: 'hidden' },
  transparent: { backgroundColor: 'transparent' },
});
