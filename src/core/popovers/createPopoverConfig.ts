import { Popover } from './Popover';
import type { TourConfig } from './tourConfig';

/** A configuration of tours, with the popovers that they can show. */
export const createPopoverConfig = (config: TourConfig) => ({ Popover, config });
