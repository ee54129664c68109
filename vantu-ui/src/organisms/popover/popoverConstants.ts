export const POPOVER_SCALE_MIN = 0;
export const POPOVER_SCALE_MAX = 1;

export const ARROW_HEIGHT = 12;
/** The room kept for the arrow and the card. */
export const POPOVER_BOX_MAX_HEIGHT = 220;
export const POPOVER_BORDER_RADIUS = 16;
