import type { ScaledSize } from 'react-native';
import { useWindow } from '../hooks/useWindow';

/** What the theming library needs of the browser's renderer; the bundler gives it this alone. */
export { StyleSheet, Text, View } from 'react-native';

let lastOfItsWidth: ScaledSize | undefined;

function keepWhileAsWide(window: ScaledSize): ScaledSize {
  if (lastOfItsWidth?.width !== window.width) lastOfItsWidth = window;
  return lastOfItsWidth;
}

/** Each box and text asks for it, to know which of the theme's widths it has: its height may be an older one. */
export const useWindowDimensions = () => useWindow(keepWhileAsWide);
