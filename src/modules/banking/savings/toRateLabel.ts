/*
 * Turns a rate into an accent-coloured label, keeping 0 and passing undefined through.
 */
import { toAPYWithLabel } from '@/domain/banking/pockets/apyTexts';

export const toRateLabel = (rate?: number) =>
  rate === undefined
    ? undefined
    : ({ text: toAPYWithLabel(rate), color: 'contentAccent' } as const);
