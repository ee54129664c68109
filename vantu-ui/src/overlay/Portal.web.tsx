import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { PortalProps } from './portalProps';

/** Dialogs of the browser form of `Modal` lie just below. */
const LOWEST = 10_000;

/** Draws its children above the page. */
export const Portal = ({ zIndex = 0, children }: PortalProps) =>
  createPortal(
    <View style={[StyleSheet.absoluteFill, { zIndex: LOWEST + zIndex, pointerEvents: 'box-none' }]}>
      {children}
    </View>,
    document.body,
  );
