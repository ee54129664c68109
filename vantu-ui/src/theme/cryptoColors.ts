import { PRIMITIVES } from './primitives';

export const CRYPTO_COLORS = {
  BTCPrimary: PRIMITIVES.mintLight,
  BTCSecondary: PRIMITIVES.mintDark,
  ETHPrimary: PRIMITIVES.indigoLight,
  ETHSecondary: PRIMITIVES.indigo2XDark,
} as const;
