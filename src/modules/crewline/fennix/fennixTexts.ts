import { templateTs1 } from '@/core/strings/templateTs1';
import { describePayday, toShortCurrency } from '@/domain/crewline/advanceTexts';
import type { AdvanceInterval, FennixAdvanceEligibility } from '@/domain/crewline/endpoints';
import { toPercent } from '@/domain/transactions/transactionFormats';
import './strings';

export const describeShare = ({ maxAdvanceablePercent }: FennixAdvanceEligibility): string =>
  toPercent(maxAdvanceablePercent * 100);

export function getNavigationSubtitleString(eligibility?: FennixAdvanceEligibility): string {
  if (!eligibility) return '';
  const amount = toShortCurrency(eligibility.advanceMaximum);
  return eligibility.unlimitedAdvances
    ? templateTs1('fennixDepositScreenSubtitleUnlimited', { amount })
    : templateTs1('fennixDepositScreenSubtitleLimited', {
        amount,
        count: eligibility.advancesRemaining,
      });
}

const LIMITS: Partial<Record<AdvanceInterval, string>> = {
  WEEK: 'fennixDepositLabelWeeklyLimitDescription',
  PAY_PERIOD: 'fennixDepositLabelPayPeriodLimitDescription',
};

/** How often the customer can have how much. */
export function getSubtitleText(eligibility: FennixAdvanceEligibility): string {
  const { advanceInterval, totalAdvancesAllowed: count, unlimitedAdvances } = eligibility;
  const values = {
    count,
    percent: describeShare(eligibility),
    date: describePayday(eligibility.payDate),
  };
  if (unlimitedAdvances) return templateTs1('fennixDepositLabelUnlimitedDescription', values);
  const limit = LIMITS[advanceInterval];
  const key = limit && `${limit}${count < 2 ? 'Singular' : 'Plural'}`;
  return (
    (key && templateTs1(key, values)) ?? templateTs1('fennixDepositLabelLimitDescription', values)
  );
}
