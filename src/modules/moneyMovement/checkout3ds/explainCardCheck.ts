import type { ProductName } from 'vantu-ui/theme/productNames';
import type { ErrorModalPayload } from '@/core/app/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardCheckEnding } from './useCardCheck';
import '@/domain/transfers/execution/strings';
import './strings';

const KEYS = {
  notMade: ['cardCheckNotMadeHeader', 'cardCheckNotMadeSubHeader'],
  arriving: ['cardCheckArrivingHeader', 'cardCheckArrivingSubHeader'],
  unknown: ['transferUnknownErrorHeader', 'transferUnknownErrorSubHeader'],
} as const;

/** What the error modal says when no money has come in after the check by the card's bank. */
export function explainCardCheck(
  ending: Exclude<CardCheckEnding, 'added'>,
  product: ProductName,
): ErrorModalPayload {
  const [header, subheader] = KEYS[ending];
  return { headerText: templateTs1(header), subheaderText: templateTs1(subheader), product };
}
