import { HeaderHeightContext } from '@react-navigation/elements';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { PortalProps } from './portalProps';
import { usePlaceAbovePage } from './usePlaceAbovePage';

/** Dialogs and sheets lie just below. */
const LOWEST = 10_000;

/** Draws its children above the page and its header. */
export const Portal = ({ zIndex = 0, children }: PortalProps) =>
  createPortal(
    <View style={[styles.layer, { zIndex: LOWEST + zIndex }]}>
      <HeaderHeightContext value={0}>{children}</HeaderHeightContext>
    </View>,
    usePlaceAbovePage(),
  );

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
