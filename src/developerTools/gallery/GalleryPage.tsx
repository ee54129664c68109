import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';

interface GalleryPageProps {
  label: string;
  isOpen?: boolean;
  onClose?: () => void;
  children: ReactNode;
}

/** For samples that need the whole window: it covers the gallery. */
export const GalleryPage = ({ label, isOpen = true, onClose, children }: GalleryPageProps) => (
  <DialogLayer
    visible={isOpen}
    variant="opaque"
    onRequestClose={onClose}
    accessibilityLabel={label}
  >
    <Box style={StyleSheet.absoluteFill} backgroundColor="backgroundPrimary">
      {children}
    </Box>
  </DialogLayer>
);
