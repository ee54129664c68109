import { useEffect } from 'react';
import { Platform, type ViewStyle } from 'react-native';
import { useKeyboardInset } from './useKeyboardInset';

const isInBrowser = Platform.OS === 'web';

/**
 * How high a page may be below what stands above it. Browsers keep the window's height, whatever the on-screen
 * keyboard covers of it; on phones `KeyboardAvoidingBox` makes room.
 */
export function usePageRoom(headerHeight = 0): ViewStyle | undefined {
  const keyboardInset = useKeyboardInset();
  // The browser has shown the field by moving the whole window, before the page made room.
  useEffect(() => {
    if (!isInBrowser || keyboardInset === 0) return;
    window.scrollTo(0, 0);
    document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [keyboardInset]);
  const taken = headerHeight + keyboardInset;
  return isInBrowser
    ? ({ maxHeight: `calc(100svh - ${taken}px)` } as unknown as ViewStyle)
    : undefined;
}
