import { safeToCurrencyFormat } from './safeToCurrencyFormat';

export const toCurrencyFormat = (dollars: number, includeCents = true): string =>
  safeToCurrencyFormat({ value: dollars, includeCents });
