/** Backgrounds that cards can have, from the first colour to the second. */
export const CARD_GRADIENTS = {
  blue: { colors: ['#5AC1FF', '#AADDFC'] },
  yellow: { colors: ['#FFCC49', '#FFE6A4'] },
  green: { colors: ['#56E1AF', '#BCFEE6'] },
  dark: { colors: ['#1C1C1E', '#1C1C1E'] },
  red: { colors: ['#FF59AC', '#FFC859'], useAngle: true, angle: 152.18, locations: [0.02, 1] },
  orange: { colors: ['#FFCC49', '#FFE6A4'] },
  yellow2: { colors: ['#FFD447', '#FAF45F'], locations: [0.03, 1] },
  mint: { colors: ['#5AC1FF', '#50E5B4'], useAngle: true, angle: 152.18, locations: [0.02, 1] },
  ivy: { colors: ['#56E1AF', '#BCFEE6'] },
  lavender: { colors: ['#5AC1FF', '#9059FF'], useAngle: true, angle: 152.18 },
  midnight: { colors: ['#1F2531', '#244B85'], useAngle: true, angle: 131 },
  event_horizon: {
    colors: ['#242424', '#131313'],
    useAngle: true,
    angle: 113,
    locations: [0.0884, 0.9049],
  },
  azure: { colors: ['#5AC1FF', '#CCECFF'] },
  gold: { colors: ['#ECE2CC', '#C8AF7E'] },
} as const;

/**
 * A union of the gradient objects, not of their names: a card takes CARD_GRADIENTS.blue, not
 * 'blue'. Members differ in shape, so useAngle, angle and locations can't be read before
 * narrowing, for example with 'angle' in gradient. One doesn't imply the other: lavender has an
 * angle without locations, yellow2 locations without an angle.
 */
export type CardGradient = (typeof CARD_GRADIENTS)[keyof typeof CARD_GRADIENTS];
