import { StyleSheet } from 'react-native';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ScreenOptions } from './screenOptions';

/** The colour key a screen gives its header, if it does. */
export const getHeaderColor = ({ headerStyle }: ScreenOptions) =>
  StyleSheet.flatten(headerStyle)?.backgroundColor as ColorKey | undefined;
