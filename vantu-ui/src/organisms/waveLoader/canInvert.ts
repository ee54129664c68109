import { Platform } from 'react-native';

const ANDROID_10 = 29;

/** Older phones can't draw one layer as the inverse of those below it. */
export const CAN_INVERT = Platform.OS !== 'android' || Platform.Version >= ANDROID_10;
