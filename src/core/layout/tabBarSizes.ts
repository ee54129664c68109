export const TAB_BAR_HEIGHT = 68;
/** How far the cash-control button in the middle rises above the bar. */
export const CASH_CONTROL_OVERFLOW = 26;

export const TAB_ICON_V1_WIDTH = 40;
export const TAB_ICON_V1_HEIGHT = 29;
export const TAB_ICON_V2_WIDTH = 56;
/** As high as what it holds. */
export const TAB_ICON_V2_HEIGHT = undefined;
