import { useContext } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NO_INSETS: EdgeInsets = { top: 0, bottom: 0, left: 0, right: 0 };

/** What the device's edges take from the window; nothing where no provider measures them. */
export const useSafeInsets = () => useContext(SafeAreaInsetsContext) ?? NO_INSETS;
