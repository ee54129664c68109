import { buttonBoxSize } from './buttonBoxSize';
import { buttonContentOf } from './buttonContent';
import { buttonTextSize } from './buttonTextSize';
import { FIXED_BUTTONS } from './fixedButtons';
import * as products from './productButtons';

const looks = {
  ...products.PRODUCT_BRAND_BUTTON_CONFIG,
  ...products.PRODUCT_CASH_BUTTON_CONFIG,
  ...products.PRODUCT_CREDIT_BUILDER_BUTTON_CONFIG,
  ...products.PRODUCT_CREDIT_CARD_CONFIG,
  ...products.PRODUCT_CREDIT_SCORE_BUTTON_CONFIG,
  ...products.PRODUCT_CRYPTO_BUTTON_CONFIG,
  ...products.PRODUCT_INVEST_BUTTON_CONFIG,
  ...products.PRODUCT_LOANS_BUTTON_CONFIG,
  ...products.PRODUCT_CREWLINE_BUTTON_CONFIG,
  ...products.PRODUCT_POINTS_BUTTON_CONFIG,
  ...products.PRODUCT_ROUND_UPS_BUTTON_CONFIG,
  ...products.PRODUCT_SAVINGS_BUTTON_CONFIG,
  ...products.PRODUCT_WALLET_BUTTON_CONFIG,
  ...products.PRODUCT_WIRELESS_BUTTON_CONFIG,
  ...products.PRODUCT_CUSTOM_BUTTON_CONFIG,
  ...FIXED_BUTTONS,
};

export const BUTTONS = {
  ...looks,
  buttonBoxSize,
  buttonTextSize,
  buttonContent: buttonContentOf(looks),
};
