import { StyleSheet } from 'react-native';

/** Of the bar's upper edge. Browsers draw no border that is finer than a whole pixel. */
export const LINE_WIDTH = Math.max(0.5, StyleSheet.hairlineWidth);
