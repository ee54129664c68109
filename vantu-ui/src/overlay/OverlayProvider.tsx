import { type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { PortalHost, PortalProvider } from 'react-native-teleport';
import { Box } from '../atoms/Box';
import { makeOpenLayers, OpenLayersContext } from './openLayers';
import { OVERLAY_HOST } from './overlayHost';

/** The place above all screens where overlays are drawn, whichever component they belong to. */
export function OverlayProvider({ children }: PropsWithChildren) {
  const [layers] = useState(makeOpenLayers);
  const isPageCovered = useSyncExternalStore(layers.subscribe, layers.isPageCovered);
  return (
    <PortalProvider>
      <OpenLayersContext value={layers}>
        <Box flex={1} aria-hidden={isPageCovered}>
          {children}
        </Box>
        <PortalHost name={OVERLAY_HOST} style={StyleSheet.absoluteFill} />
      </OpenLayersContext>
    </PortalProvider>
  );
}
