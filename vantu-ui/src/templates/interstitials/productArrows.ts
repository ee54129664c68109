import type { AnimationObject } from 'lottie-react-native';
import { channels, still } from '../../molecules/vectorAnimation';
import { COLORS, type ColorKey } from '../../theme/colors';
import type { ProductName } from '../../theme/productNames';

const SIDE = 48;
const LENGTH = 90;
const STAGGER = 12;
const FIRST_TOP = 10;
const GAP = 11;

const EASE = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

/** It lights up as the light runs down, and keeps a glimmer in between. */
const arrow = (color: string, position: number) => ({
  ty: 4,
  ip: 0,
  op: LENGTH,
  st: 0,
  ks: {
    o: {
      a: 1,
      k: [
        { t: position * STAGGER, s: [50], ...EASE },
        { t: position * STAGGER + 20, s: [100], ...EASE },
        { t: position * STAGGER + 55, s: [50], ...EASE },
      ],
    },
    r: still(0),
    p: still([SIDE / 2, FIRST_TOP + position * GAP, 0]),
    a: still([0, 0, 0]),
    s: still([100, 100, 100]),
  },
  shapes: [
    {
      ty: 'sh',
      ks: still({
        c: false,
        v: [
          [-9, 0],
          [0, 7],
          [9, 0],
        ],
        i: [
          [0, 0],
          [0, 0],
          [0, 0],
        ],
        o: [
          [0, 0],
          [0, 0],
          [0, 0],
        ],
      }),
    },
    { ty: 'st', c: still([...channels(color), 1]), o: still(100), w: still(3), lc: 2, lj: 2 },
  ],
});

/** Arrows one below the other, with a light running down them: there is more to see. */
const getArrowsAnimation = (colors: readonly string[]): AnimationObject => ({
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: LENGTH,
  w: SIDE,
  h: SIDE,
  assets: [],
  layers: colors.map(arrow),
});

const arrows = (...keys: ColorKey[]) => getArrowsAnimation(keys.map((key) => COLORS.colors[key]));

const BANKING = arrows('productBrandPrimary', 'productCashPrimary', 'productSavingsPrimary');
const CREDIT = arrows(
  'productCreditCardPrimary',
  'productCreditBuilderPrimary',
  'productLoansPrimary',
);

/** Products that belong together share their arrows. */
const ARROWS: Partial<Record<ProductName, typeof BANKING>> = {
  CreditCard: CREDIT,
  CreditBuilder: CREDIT,
  CreditScore: CREDIT,
  Loans: CREDIT,
  Points: arrows('productPointsExtraLight', 'productPointsLight', 'productPointsPrimary'),
  Crypto: arrows('productCryptoExtraLight', 'productCryptoLight', 'productCryptoPrimary'),
  Invest: arrows('productInvestExtraLight', 'productInvestLight', 'productInvestPrimary'),
  Wireless: arrows('productWirelessExtraLight', 'productWirelessLight', 'productWirelessPrimary'),
};

export const getProductArrows = (product: ProductName) => ARROWS[product] ?? BANKING;
