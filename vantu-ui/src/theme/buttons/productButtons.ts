/*
 * Builds the button looks of each product as an exported constant. A product that follows the
 * common pattern passes only its name to the builder, while the others also pass their entry from
 * the deviation table. The calls run once, as the module loads, so the table and the pieces spread
 * into it must stand above them. The keys in each result carry the product's name, which lets the
 * results be spread into one record without clashes.
 */
import type { ColorKey } from '../colors';
import type { ProductName } from '../productNames';
import { type ButtonDeviations, productButtonConfig as config } from './productButtonConfig';

/** One label colour at rest, under a pointer and while pressed. */
const label = (color: ColorKey) => ({ default: color, hover: color, pressed: color });
/**
 * Crypto and Invest use this where the pattern would give contentTertiary, or contentDisabled on a
 * tertiary label.
 */
const grey = { disabled: 'gray300' } as const;

/**
 * These are the colours the pattern gives Crewline's BoxPrimary, so its Dark and Light boxes look
 * like the plain one. Other products' shaded boxes keep their resting colour when disabled instead
 * of turning gray400.
 */
const crewlinePrimaryBox = {
  default: 'productCrewlinePrimary',
  loading: 'productCrewlinePrimary',
  disabled: 'gray400',
  hover: 'productCrewlineExtraLight',
  pressed: 'productCrewlineDark',
} as const;
/**
 * Matches the pattern's unshaded primary label, whereas the pattern's own shaded labels turn
 * gray350 when disabled.
 */
const crewlineShadeLabel = { ...label('contentPrimaryDark'), disabled: 'contentTertiary' } as const;

/**
 * A state left out keeps the pattern's colour. BoxPrimary of RoundUps names hover alone, so hover
 * becomes productRoundUpsLight instead of productRoundUpsExtraLight and the other four states
 * stay. Its BoxSecondary leaves out hover because the pattern already gives productRoundUpsDark
 * there.
 */
const BUTTON_DEVIATIONS = {
  CreditCard: {
    TextPrimary: { default: 'productCreditCardExtraDark' },
    TextPrimaryDark: label('productCreditCardLight'),
    TextSecondary: label('productCreditCardExtraLight'),
    TextTertiary: { pressed: 'productCreditCardExtraDark' },
  },
  CreditScore: {
    TextPrimaryDark: label('productCreditScoreLight'),
    TextSecondary: label('productCreditScoreExtraLight'),
  },
  Crypto: {
    TextPrimaryDark: label('productCryptoLight'),
    TextSecondary: { ...label('productCryptoExtraLight'), ...grey },
    TextTertiary: {
      ...grey,
      hover: 'productCryptoExtraLight',
      pressed: 'productCryptoExtraDark',
    },
    TextBanner: grey,
  },
  Invest: {
    TextPrimaryDark: label('productInvestLight'),
    TextSecondary: { ...label('productInvestExtraLight'), ...grey },
    TextTertiary: { ...grey, pressed: 'productInvestExtraDark' },
    TextBanner: grey,
  },
  Loans: {
    TextPrimaryDark: label('productLoansLight'),
    TextSecondary: label('productLoansExtraLight'),
  },
  Crewline: {
    BoxPrimaryDark: crewlinePrimaryBox,
    BoxPrimaryLight: crewlinePrimaryBox,
    TextPrimary: label('contentPrimary'),
    TextPrimaryDark: crewlineShadeLabel,
    TextPrimaryLight: crewlineShadeLabel,
    TextSecondary: label('productCrewlinePrimary'),
    TextBanner: { ...label('contentPrimaryDark'), disabled: 'contentDisabled' },
  },
  Points: {
    BoxPrimaryDark: { hover: 'productPointsDark' },
    TextPrimaryDark: label('productPointsLight'),
    TextSecondary: label('productPointsExtraLight'),
  },
  RoundUps: {
    BoxPrimary: { hover: 'productRoundUpsLight' },
    BoxSecondary: {
      default: 'productRoundUpsDark',
      loading: 'productRoundUpsDark',
      pressed: 'productRoundUpsDark',
    },
    BoxBanner: {
      default: 'productRoundUpsLight',
      loading: 'productRoundUpsLight',
      hover: 'productRoundUpsPrimary',
      pressed: 'productRoundUpsDark',
    },
    TextPrimaryDark: label('productRoundUpsLight'),
    TextSecondary: label('productRoundUpsPrimary'),
    TextBanner: label('productRoundUpsDark'),
  },
  Wireless: {
    TextPrimaryDark: label('productWirelessLight'),
    TextSecondary: label('productWirelessExtraLight'),
  },
  Custom: {
    TextPrimaryDark: label('productCustomLight'),
    TextSecondary: label('productCustomPrimary'),
    TextBanner: label('productCustomPrimary'),
  },
} as const satisfies Partial<Record<ProductName, ButtonDeviations>>;

/**
 * With no second argument the pattern stands unchanged: the primary box rests on
 * productBrandPrimary and turns productBrandDark when pressed.
 */
export const PRODUCT_BRAND_BUTTON_CONFIG = config('Brand');
export const PRODUCT_CASH_BUTTON_CONFIG = config('Cash');
export const PRODUCT_CREDIT_BUILDER_BUTTON_CONFIG = config('CreditBuilder');
/**
 * The primary label rests on productCreditCardExtraDark and changes to contentPrimaryDark on hover
 * and press, since only its default is overridden.
 */
export const PRODUCT_CREDIT_CARD_CONFIG = config('CreditCard', BUTTON_DEVIATIONS.CreditCard);
export const PRODUCT_CREDIT_SCORE_BUTTON_CONFIG = config(
  'CreditScore',
  BUTTON_DEVIATIONS.CreditScore,
);
export const PRODUCT_CRYPTO_BUTTON_CONFIG = config('Crypto', BUTTON_DEVIATIONS.Crypto);
export const PRODUCT_INVEST_BUTTON_CONFIG = config('Invest', BUTTON_DEVIATIONS.Invest);
export const PRODUCT_LOANS_BUTTON_CONFIG = config('Loans', BUTTON_DEVIATIONS.Loans);
/**
 * The plain primary label is contentPrimary, while the Dark and Light ones are contentPrimaryDark.
 */
export const PRODUCT_CREWLINE_BUTTON_CONFIG = config('Crewline', BUTTON_DEVIATIONS.Crewline);
export const PRODUCT_POINTS_BUTTON_CONFIG = config('Points', BUTTON_DEVIATIONS.Points);
export const PRODUCT_ROUND_UPS_BUTTON_CONFIG = config('RoundUps', BUTTON_DEVIATIONS.RoundUps);
export const PRODUCT_SAVINGS_BUTTON_CONFIG = config('Savings');
export const PRODUCT_WALLET_BUTTON_CONFIG = config('Wallet');
export const PRODUCT_WIRELESS_BUTTON_CONFIG = config('Wireless', BUTTON_DEVIATIONS.Wireless);
/**
 * Secondary and banner labels share productCustomPrimary, where the pattern would give them Light
 * and ExtraLight.
 */
export const PRODUCT_CUSTOM_BUTTON_CONFIG = config('Custom', BUTTON_DEVIATIONS.Custom);
