/*
 * Picks the words for an item's second line, or undefined when the caller has to show something
 * else or nothing.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardItemDetails } from './cardItemDetails';
import '../strings';

type SubHeaderState = {
  isDisabled: boolean;
  showBonusPoints: boolean;
  rowSubHeader?: CardItemDetails['subheader'];
};

/** The words below an item's name; companies have none, and points come after them. */
export function getSubHeaderText(state: SubHeaderState): string | undefined {
  const { isDisabled, showBonusPoints, rowSubHeader } = state;
  if (!rowSubHeader) return undefined;
  // Checked before the type, so a disabled item with a list of companies still gets this text.
  if (isDisabled) return templateTs1('unavailable');
  if (typeof rowSubHeader !== 'string') return undefined;
  return showBonusPoints
    ? templateTs1('cashControlV2SubheaderWithPointsDivider', { subheader: rowSubHeader })
    : rowSubHeader;
}
