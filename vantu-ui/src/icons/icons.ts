import { GENERIC_ICONS } from './genericIcons';
import {
  BILLS_ICONS,
  CARD_ICONS,
  CRYPTO_ICONS,
  MONEY_MOVEMENT_ICONS,
  TRANSACTION_ICONS,
  WALLET_ICONS,
} from './moneyIcons';
import {
  CASH_CONTROL_ICONS,
  CREDIT_BUILDER_ICONS,
  CREWLINE_ICONS,
  GOALS_ICONS,
  PRODUCT_ICONS,
} from './productIcons';
import {
  ACCOUNT_ICONS,
  APP_REVIEW_ICONS,
  GRAPHS_ICONS,
  MICRO_ICONS,
  TAB_BAR_ICONS,
  TITLE_BAR_ICONS,
  UTILITY_ICONS,
} from './screenIcons';

/** Every icon by name: the family's word, then its own. */
export const ICONS = {
  ...ACCOUNT_ICONS,
  ...APP_REVIEW_ICONS,
  ...BILLS_ICONS,
  ...CARD_ICONS,
  ...CASH_CONTROL_ICONS,
  ...CREDIT_BUILDER_ICONS,
  ...CRYPTO_ICONS,
  ...GENERIC_ICONS,
  ...GOALS_ICONS,
  ...GRAPHS_ICONS,
  ...MICRO_ICONS,
  ...MONEY_MOVEMENT_ICONS,
  ...PRODUCT_ICONS,
  ...CREWLINE_ICONS,
  ...TAB_BAR_ICONS,
  ...TITLE_BAR_ICONS,
  ...TRANSACTION_ICONS,
  ...UTILITY_ICONS,
  ...WALLET_ICONS,
};

export type IconName = keyof typeof ICONS;
