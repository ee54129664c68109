import { Modal } from 'react-native';
import { Box } from '../../atoms/Box';
import { OWN_PRESSES } from '../../overlay/ownPresses';
import type { SheetLayerProps } from './sheetLayerProps';

/** The browser form keeps the focus inside and gives it back to the page afterwards. */
export const SheetLayer = ({ onRequestClose, accessibilityLabel, children }: SheetLayerProps) => (
  <Modal transparent onRequestClose={onRequestClose} aria-label={accessibilityLabel}>
    <Box flex={1} {...OWN_PRESSES}>
      {children}
    </Box>
  </Modal>
);
