import { penniesToDollars } from './penniesToDollars';
import { toCurrencyFormat } from './toCurrencyFormat';

export const toCurrencyFormatFromPennies = (pennies: number, includeCents = true): string =>
  toCurrencyFormat(penniesToDollars(pennies), includeCents);
