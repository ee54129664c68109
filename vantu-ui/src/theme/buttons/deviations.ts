/*
 * Holds, product by product, the colour keys in which button looks differ from a common pattern.
 * Each product maps look names to states and states to colours, and small shared pieces are spread
 * in where several looks change alike. The closing type check rejects unknown products, looks,
 * states and colour keys at compile time, yet keeps the literal types of the table.
 */
import type { ColorKey } from '../colors';
import type { ProductName } from '../productNames';
import type { ButtonDeviations } from './productButtonConfig';

/** One label colour at rest, under a pointer and while pressed. */
const label = (color: ColorKey) => ({ default: color, hover: color, pressed: color });
/**
 * Touches disabled alone, a state that label leaves out, so the two can be spread in either order.
 */
const grey = { disabled: 'gray300' } as const;

/**
 * Names all five states, so a box that takes it keeps none of its former backgrounds. Without the
 * const assertion the values would widen to string and fail the check on the table.
 */
const crewlinePrimaryBox = {
  default: 'productCrewlinePrimary',
  loading: 'productCrewlinePrimary',
  disabled: 'gray400',
  hover: 'productCrewlineExtraLight',
  pressed: 'productCrewlineDark',
} as const;
/**
 * Loading is left out, because a loading label is hidden by opacity and needs no colour.
 */
const crewlineShadeLabel = { ...label('contentPrimaryDark'), disabled: 'contentTertiary' } as const;

/**
 * List only what differs. Crypto's TextTertiary names disabled, hover and pressed, for example,
 * and so leaves its default colour alone.
 */
export const BUTTON_DEVIATIONS = {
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
