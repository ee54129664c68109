import {
  CURRENCY_DEFAULT_DECIMAL_PLACES,
  CURRENCY_DEFAULT_WHOLE_PLACES,
} from 'vantu-ui/molecules/currency/formatCurrency';

/** Of the window's height, unless that is less than the minimum. */
export const DEFAULT_ACTION_SHEET_HEIGHT = 0.6;
export const MIN_ACTION_SHEET_HEIGHT = 520;

/** The most digits of an amount before and after its point. */
export const MAXIMUM_WHOLE = CURRENCY_DEFAULT_WHOLE_PLACES;
export const MAXIMUM_DECIMAL = CURRENCY_DEFAULT_DECIMAL_PLACES;

/** Lets the sheet close before the check mark celebrates the transfer. */
export const CHECKMARK_ANIMATION_DELAY_MS = 500;
export const CHECKMARK_ANIMATION_DELAY_WEB_MS = 300;
