import { HeaderHeightContext } from '@react-navigation/elements';
import { StyleSheet } from 'react-native';
import { Portal as Teleport } from 'react-native-teleport';
import { OVERLAY_HOST } from './overlayHost';
import type { PortalProps } from './portalProps';

/** Draws its children above all screens, and their headers. */
export const Portal = ({ zIndex, children }: PortalProps) => (
  <Teleport hostName={OVERLAY_HOST} style={[StyleSheet.absoluteFill, { zIndex }]}>
    <HeaderHeightContext value={0}>{children}</HeaderHeightContext>
  </Teleport>
);
