import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import type { WebPageProps } from './WebPageProps';

/** In a browser the page stands in a frame, which keeps data by the browser's own rules. */
export function WebPage(props: WebPageProps) {
  const { url, testID, onLoadingChange, onMessage, messagesFrom = url, mayOpen } = props;
  const { title = new URL(url).host, isPartOfScreen = false, isTransparent = false } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const isLoading = loadedUrl !== url;

  const reportLoading = useEffectEvent((value: boolean) => onLoadingChange?.(value));
  useEffect(() => reportLoading(isLoading), [isLoading]);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isFromPage =
      source === frame.current?.contentWindow && origin === new URL(messagesFrom).origin;
    if (!isFromPage) return;
    onMessage?.(String(data));
    // A frame keeps to itself where it is led, so a page that leads on to the app says so.
    if (isWebAddress(String(data))) mayOpen?.(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={styles.fill}>
      <iframe
        ref={frame}
        src={url}
        title={title}
        {...(isPartOfScreen && FIXED)}
        data-testid={testID}
        style={{ border: 0, flex: 1, width: '100%', ...(isTransparent && SEEN_THROUGH) }}
        onLoad={() => setLoadedUrl(url)}
      />
      {isLoading && <View style={StyleSheet.absoluteFill}>{props.renderLoading()}</View>}
    </View>
  );
}

/** Browsers lay white under a page whose colour scheme isn't that of the page around it, as the app's is dark. */
const SEEN_THROUGH = { colorScheme: 'light' };

const FIXED = { scrolling: 'no', allow: 'clipboard-write' };

const styles = StyleSheet.create({ fill: { flex: 1 } });
