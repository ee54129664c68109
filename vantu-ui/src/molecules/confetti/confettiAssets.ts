import { PRIMITIVES as color } from '../../theme/primitives';
import { makeConfetti } from './makeConfetti';

const { azure, green, lime, mint, mintLight, orange, pink, purple, purpleLight } = color;
const { red, slate, violet, white, yellow } = color;

/** By colour, what rains down at a celebration. */
export const CONFETTI_ASSET = {
  azure: makeConfetti([azure, color.azureLight, color.azureXLight]),
  green: makeConfetti([green, lime, mintLight]),
  multi: makeConfetti([azure, green, yellow, orange, pink, purple]),
  orange: makeConfetti([orange, yellow, white]),
  pink: makeConfetti([pink, purpleLight, white]),
  purple: makeConfetti([purple, purpleLight, violet]),
  red: makeConfetti([red, pink, white]),
  slate: makeConfetti([slate, color.gray200, white]),
  teal: makeConfetti([mint, mintLight, white]),
  violet: makeConfetti([violet, color.indigoLight, white]),
  yellow: makeConfetti([yellow, orange, white]),
};

export type ConfettiType = keyof typeof CONFETTI_ASSET;
