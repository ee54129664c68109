import { BrowserLayer } from '../../overlay/BrowserLayer';
import type { SheetLayerProps } from './sheetLayerProps';

/** In a browser a sheet moves in a modal of the page. */
export const SheetLayer = ({ accessibilityLabel, ...layer }: SheetLayerProps) => (
  <BrowserLayer {...layer} aria-label={accessibilityLabel}>
    {layer.children}
  </BrowserLayer>
);
