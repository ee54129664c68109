import { Platform, type ViewStyle } from 'react-native';
import { useKeyboardInset } from './useKeyboardInset';

/**
 * How high a page may be below what stands above it. Browsers keep the window's height, whatever the on-screen
 * keyboard covers of it; on phones `KeyboardAvoidingBox` makes room.
 */
export function usePageRoom(headerHeight = 0): ViewStyle | undefined {
  const taken = headerHeight + useKeyboardInset();
  return Platform.OS === 'web'
    ? ({ maxHeight: `calc(100svh - ${taken}px)` } as unknown as ViewStyle)
    : undefined;
}
