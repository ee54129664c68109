import { BUTTON_DEVIATIONS as deviations } from './deviations';
import { productButtonConfig as config } from './productButtonConfig';

export const PRODUCT_BRAND_BUTTON_CONFIG = config('Brand');
export const PRODUCT_CASH_BUTTON_CONFIG = config('Cash');
export const PRODUCT_CREDIT_BUILDER_BUTTON_CONFIG = config('CreditBuilder');
export const PRODUCT_CREDIT_CARD_CONFIG = config('CreditCard', deviations.CreditCard);
export const PRODUCT_CREDIT_SCORE_BUTTON_CONFIG = config('CreditScore', deviations.CreditScore);
export const PRODUCT_CRYPTO_BUTTON_CONFIG = config('Crypto', deviations.Crypto);
export const PRODUCT_INVEST_BUTTON_CONFIG = config('Invest', deviations.Invest);
export const PRODUCT_LOANS_BUTTON_CONFIG = config('Loans', deviations.Loans);
export const PRODUCT_CREWLINE_BUTTON_CONFIG = config('Crewline', deviations.Crewline);
export const PRODUCT_POINTS_BUTTON_CONFIG = config('Points', deviations.Points);
export const PRODUCT_ROUND_UPS_BUTTON_CONFIG = config('RoundUps', deviations.RoundUps);
export const PRODUCT_SAVINGS_BUTTON_CONFIG = config('Savings');
export const PRODUCT_WALLET_BUTTON_CONFIG = config('Wallet');
export const PRODUCT_WIRELESS_BUTTON_CONFIG = config('Wireless', deviations.Wireless);
export const PRODUCT_CUSTOM_BUTTON_CONFIG = config('Custom', deviations.Custom);
