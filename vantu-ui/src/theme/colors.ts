import { GRADIENTS } from './gradients';
import { PRIMITIVES } from './primitives';
import { PRODUCT_RAMPS } from './productRamps';

const GENERIC_COLORS = {
  backgroundPrimary: PRIMITIVES.black,
  backgroundPrimaryLight: PRIMITIVES.white,
  backgroundSecondary: PRIMITIVES.gray1000,
  backgroundTertiary: PRIMITIVES.gray700,
  backgroundQuaternary: PRIMITIVES.gray500,
  backgroundNavigationTabBarAlpha: PRIMITIVES.blackAlpha,
  borderPrimary: PRIMITIVES.gray800,
  borderQuaternary: PRIMITIVES.gray1000,
  borderSecondary: PRIMITIVES.gray600,
  borderTertiary: PRIMITIVES.gray900,
  borderFocus: PRIMITIVES.white,
  borderCard: PRIMITIVES.gray800,
  borderInput: PRIMITIVES.gray350,
  borderInputPrimary: PRIMITIVES.gray300,
  borderInputSecondary: PRIMITIVES.gray400,
  contentAccent: PRIMITIVES.azureXLight,
  contentDisabled: PRIMITIVES.gray350,
  contentLink: PRIMITIVES.azure,
  contentPrimary: PRIMITIVES.white,
  contentPrimaryDark: PRIMITIVES.black,
  contentSecondary: PRIMITIVES.gray200,
  contentTertiary: PRIMITIVES.gray300,
  contentQuaternary: PRIMITIVES.gray350,
  primaryA: PRIMITIVES.white,
  primaryB: PRIMITIVES.black,
  translucentBackdrop: PRIMITIVES.blackAlpha,
  translucentBackdropLight: PRIMITIVES.blackAlpha60,
  translucentBackgroundSecondary: PRIMITIVES.gray1000Alpha,
  translucentCardBackdrop: PRIMITIVES.gray700Alpha,
  translucentOverlay: PRIMITIVES.gray850Alpha,
} as const;

/** Accents by meaning: A the app's own, B and C highlights, D attention, E error, G success. */
const ACCENT_COLORS = {
  accentA: PRIMITIVES.azure,
  accentALight: PRIMITIVES.azureLight,
  accentAMid: '#0392C4',
  accentADark: PRIMITIVES.azureDark,
  accentAExtraDark: '#00354A',
  accentA2XDark: PRIMITIVES.azure2XDark,
  accentB: PRIMITIVES.mint,
  accentBLight: PRIMITIVES.mintLight,
  accentBDark: PRIMITIVES.mintDark,
  accentC: PRIMITIVES.yellow,
  accentCLight: '#F8E28F',
  accentCDark: PRIMITIVES.yellowDark,
  accentD: PRIMITIVES.orange,
  accentDLight: '#FFC39A',
  accentDDark: PRIMITIVES.orangeDark,
  accentE: PRIMITIVES.red,
  accentELight: '#FFB3AF',
  accentEDark: PRIMITIVES.redDark,
  accentF: PRIMITIVES.pink,
  accentFLight: '#FDBCD9',
  accentFDark: PRIMITIVES.pinkDark,
  accentG: PRIMITIVES.green,
  accentGDark: PRIMITIVES.greenDark,
  accentH: PRIMITIVES.purple,
  accentHDark: PRIMITIVES.purpleDark,
  accentI: PRIMITIVES.violet,
  accentILight: PRIMITIVES.indigoLight,
  accentIDark: PRIMITIVES.violetDark,
} as const;

const CRYPTO_COLORS = {
  BTCPrimary: PRIMITIVES.mintLight,
  BTCSecondary: PRIMITIVES.mintDark,
  ETHPrimary: PRIMITIVES.indigoLight,
  ETHSecondary: PRIMITIVES.indigo2XDark,
} as const;

/** Colours with one place of their own. */
const NAMED_COLORS = {
  activeBoost: PRIMITIVES.green,
  bannerAzure: '#023D55',
  bubbleRed: PRIMITIVES.red,
  checkingBarGraphItem: PRIMITIVES.azure,
  checkingBarGraphSecondaryItem: PRIMITIVES.purpleLight,
  shadow: '#000000',
  translucent: '#00000000',
  transparent: '#00000000',
} as const;

export type ColorKey =
  | keyof typeof PRIMITIVES
  | keyof typeof GENERIC_COLORS
  | keyof typeof CRYPTO_COLORS
  | keyof typeof ACCENT_COLORS
  | keyof typeof NAMED_COLORS
  | keyof typeof PRODUCT_RAMPS;

const colors: Record<ColorKey, string> = {
  ...PRIMITIVES,
  ...GENERIC_COLORS,
  ...CRYPTO_COLORS,
  ...ACCENT_COLORS,
  ...NAMED_COLORS,
  ...PRODUCT_RAMPS,
};

/** What a colour is called when read aloud. */
export const COLOR_ACCESSIBILITY_NAMES = {
  azure: 'Blue',
  green: 'Green',
  lime: 'Lime',
  mint: 'Mint',
  orange: 'Orange',
  pink: 'Pink',
  purple: 'Purple',
  red: 'Red',
  slate: 'Gray',
  violet: 'Violet',
  yellow: 'Yellow',
} as const;

export const COLORS = {
  colors,
  gradients: GRADIENTS,
  colorAccessibilityNames: COLOR_ACCESSIBILITY_NAMES,
};

export const getColorAccessibilityLabel = (color: string): string =>
  (COLOR_ACCESSIBILITY_NAMES as Record<string, string>)[color] ?? '';
