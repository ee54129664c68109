import { PRIMITIVES } from './primitives';
import { PRODUCT_NAMES, type ProductName } from './productNames';
import { PRODUCT_RAMPS } from './productRamps';

type BulletinGradients = Record<`product${ProductName}Bulletin`, readonly string[]>;

const bulletins = Object.fromEntries(
  PRODUCT_NAMES.map((product): [string, readonly string[]] => [
    `product${product}Bulletin`,
    [PRODUCT_RAMPS[`product${product}Light`], PRODUCT_RAMPS[`product${product}ExtraLight`]],
  ]),
) as BulletinGradients;

/** Gradients by name, first colour first. */
export const GRADIENTS = {
  ...bulletins,
  checkingBarGraphItem: ['#47C6FF', '#0392C4'],
  checkingBarGraphSecondaryItem: [PRIMITIVES.purpleLight, PRIMITIVES.purple],
  creditBuilderStart: ['#FFA671', '#F3D350', '#FB90C1'],
  creditScoreAge: ['#FA6865', '#F3D350', '#6AD18A'],
  creditScoreAvailableCredit: ['#FA6865', '#F3D350', '#6AD18A'],
  creditScoreChecks: ['#6AD18A', '#F3D350', '#FA6865'],
  creditScorePaymentHistory: ['#FA6865', '#F3D350', '#6AD18A'],
  creditScoreUsage: ['#6AD18A', '#F3D350', '#FA6865'],
  greenDark: [PRIMITIVES.greenXDark, PRIMITIVES.greenDark],
  grovaneBlue: [PRIMITIVES.grovaneDarkBlue, PRIMITIVES.grovaneBlue],
  ivy: [PRIMITIVES.mintLight, PRIMITIVES.mint],
  pillInactive: [PRIMITIVES.gray850, PRIMITIVES.gray700],
  popoverBackgroundOpaque: [PRIMITIVES.gray600, PRIMITIVES.gray500],
  savingsBalanceLineGraph: ['#47C6FF66', '#47C6FF00'],
  skeletonLoader: ['#FFFFFF00', '#FFFFFF0D', '#FFFFFF1F', '#FFFFFF0D', '#FFFFFF00'],
  squiggleScreen: [PRIMITIVES.azure2XDark, PRIMITIVES.black],
  starlightAngular: ['#47C6FF', '#C494FA', '#FB90C1', '#F3D350', '#68E1BE', '#47C6FF'],
  violetDark: [PRIMITIVES.indigo2XDark, PRIMITIVES.violetDark],
} as const satisfies Record<string, readonly string[]>;

export type GradientKey = keyof typeof GRADIENTS;
