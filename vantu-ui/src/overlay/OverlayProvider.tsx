import { type PropsWithChildren, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PortalHost, PortalProvider } from 'react-native-teleport';
import { Box } from '../atoms/Box';
import { OVERLAY_HOST, PageCoverContext } from './overlayHost';

/** The place above all screens where overlays are drawn, whichever component they belong to. */
export function OverlayProvider({ children }: PropsWithChildren) {
  const [covers, setCovers] = useState(0);
  const coverPage = useCallback(() => {
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  }, []);
  return (
    <PortalProvider>
      <PageCoverContext value={coverPage}>
        <Box flex={1} aria-hidden={covers > 0}>
          {children}
        </Box>
        <PortalHost name={OVERLAY_HOST} style={StyleSheet.absoluteFill} />
      </PageCoverContext>
    </PortalProvider>
  );
}
