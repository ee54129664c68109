import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebViewLoadingPlaceholder } from 'vantu-ui/atoms/WebViewLoadingPlaceholder';
import { type DocumentPageProps, FIRST_HEIGHT } from './DocumentPageProps';
import { FIXED, SealedWebView } from './SealedWebView';

/** Also after the fonts have come, or the phone was turned. */
const TELL_HEIGHT = `
  new ResizeObserver(function () {
    var height = document.documentElement.getBoundingClientRect().height;
    window.ReactNativeWebView.postMessage(String(Math.ceil(height)));
  }).observe(document.documentElement);
  true;
`;

/** A document of the app's own within a screen, as tall as it is long. */
export function DocumentPage({ html, title, testID }: DocumentPageProps) {
  const [height, setHeight] = useState(FIRST_HEIGHT);
  return (
    <SealedWebView
      source={{ html }}
      originWhitelist={NOWHERE_ELSE}
      injectedJavaScript={TELL_HEIGHT}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || FIRST_HEIGHT)}
      {...FIXED}
      bounces={false}
      renderLoading={renderLoading}
      accessibilityLabel={title}
      // Drawn apart from the screen's own layer, or Android may crash while the screen moves.
      style={{ height, flexGrow: 0, opacity: 0.99 }}
      testID={testID}
    />
  );
}

const renderLoading = () => (
  <View style={StyleSheet.absoluteFill}>
    <WebViewLoadingPlaceholder />
  </View>
);

const NOWHERE_ELSE = ['about:blank'];
