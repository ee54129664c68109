/*
 * Holds the rules for a bonus's wording: its end date as text, and the version of a detail that
 * suits the reader.
 */
import { addToDate, currentDate, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BonusDetail, BonusDetailPart } from '@/domain/points/endpoints';
import './strings';

/** When a bonus ends, by the customer's own calendar. */
export function getPointsBonusExpirationText(endTime: string): string {
  const end = new Date(endTime);
  const today = currentDate();
  if (isSameYearMonthDay(end, today)) return templateTs1('welcomeBonusEndsToday');
  // Calendar days are compared, not hours: at noon on January 30, an end at 0:01 on January 31 is
  // tomorrow, though barely twelve hours away.
  if (isSameYearMonthDay(end, addToDate(today, { days: 1 }))) {
    return templateTs1('welcomeBonusEndsTomorrow');
  }
  return templateTs1('welcomeBonusEndsOn', { date: toDateFormat(end, 'lt_month_sn_day') });
}

/**
 * With both flags set, hasChecking is tried first. An alternate that is an empty list still counts
 * as present and wins over the general content.
 */
export type BonusReader = { hasChecking: boolean; isEcom: boolean };

/** What a detail says to this customer. */
export const getDetailContent = (
  detail: BonusDetail,
  { hasChecking, isEcom }: BonusReader,
): BonusDetailPart[] =>
  (hasChecking && detail.content_vantu_cash_alternate) ||
  (isEcom && detail.content_ecom_alternate) ||
  (detail.content ?? []);
