/*
 * Turns a rate into accented APY text; 0 still counts.
 */
import { toAPYWithLabel } from '../../pockets/apyTexts';

export const toRateLabel = (rate?: number) =>
  rate === undefined
    ? undefined
    : ({ text: toAPYWithLabel(rate), color: 'contentAccent' } as const);
