import { BrowserLayer } from '../../overlay/BrowserLayer';
import type { SheetLayerProps } from './sheetLayerProps';

/** In a browser a sheet moves in a modal of the page. */
export const SheetLayer = ({ onRequestClose, accessibilityLabel, children }: SheetLayerProps) => (
  <BrowserLayer onRequestClose={onRequestClose} aria-label={accessibilityLabel}>
    {children}
  </BrowserLayer>
);
