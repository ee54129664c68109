/*
 * Draws the arrow with the browser's own SVG elements; the gradient spans the full width, not the
 * path's bounds, so the arrow's colour depends on where it stands.
 */
import { ARROW_HEIGHT } from './placePopover';
import type { PopoverArrowProps } from './popoverArrowProps';

export const PopoverArrow = ({ path, width, colors: [from, to] }: PopoverArrowProps) => (
  <svg width={width} height={ARROW_HEIGHT} aria-hidden style={{ display: 'block' }}>
    <defs>
      <linearGradient id="popoverArrow" gradientUnits="userSpaceOnUse" x1={0} x2={width}>
        <stop offset={0} stopColor={from} />
        <stop offset={1} stopColor={to} />
      </linearGradient>
    </defs>
    <path d={path} fill="url(#popoverArrow)" />
  </svg>
);
