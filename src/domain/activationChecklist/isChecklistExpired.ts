import { isAfter } from 'date-fns/isAfter';
import { isDateNaN, readDate } from '@/core/dates/readDate';
import type { BankingActivationChecklist } from './endpoints';

type Term = { visible?: boolean; expireInDays?: number; expirationDate?: string };

/** A checklist whose end isn't known has no countdown to show, and counts as over. */
export function isChecklistExpired({ visible, expireInDays, expirationDate }: Term): boolean {
  if (!visible || expireInDays === undefined || !expirationDate) return true;
  return (
    expireInDays <= 0 || isDateNaN(expirationDate) || isAfter(new Date(), readDate(expirationDate))
  );
}

export const isOver = (checklist: BankingActivationChecklist): boolean =>
  isChecklistExpired({
    visible: checklist.visible,
    expireInDays: checklist.expire_in_days,
    expirationDate: checklist.expires_at,
  });
