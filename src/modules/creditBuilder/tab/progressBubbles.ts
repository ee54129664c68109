import type { IconName } from 'vantu-ui/icons/icons';
import { months, monthsShortFormat } from '@/core/dates/formatDate';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { creditBuilderStatusOf } from '@/domain/creditBuilder/creditBuilderStatus';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';

const BUBBLES = 12;

export type BubbleStatus = 'Start' | 'Streak' | 'Active' | 'Inactive';

export type BubbleItem = {
  /** The month, in short and in full. */
  subHeader: string;
  accessibilityLabel: string;
  isAchieved: boolean;
  status: BubbleStatus;
  iconName: IconName;
};

type Badge = { achieved: [BubbleStatus, IconName]; open: [BubbleStatus, IconName] };

/** Payments with a badge of their own, counted from 1. */
const SPECIAL: Record<number, Badge | undefined> = {
  1: { achieved: ['Start', 'CreditBuilderWalk'], open: ['Start', 'CreditBuilderStand'] },
  6: { achieved: ['Streak', 'CreditBuilderMedal'], open: ['Inactive', 'CreditBuilderMedalLine'] },
  12: {
    achieved: ['Streak', 'CreditBuilderComplete'],
    open: ['Inactive', 'CreditBuilderCompleteLine'],
  },
};
const USUAL: Badge = {
  achieved: ['Active', 'GenericCheckCircle'],
  open: ['Inactive', 'CreditBuilderCircle'],
};

/** @param startMonth From 1 to 12; the first bubble is the month after it. */
export const getBubblesArray = (
  paidMonths: number,
  startMonth: number,
  length = BUBBLES,
): BubbleItem[] =>
  Array.from({ length }, (_, index) => {
    const month = (index + startMonth) % 12;
    const payment = index + 1;
    const isAchieved = paidMonths >= payment;
    const badge = SPECIAL[payment] ?? USUAL;
    const [status, iconName] = isAchieved ? badge.achieved : badge.open;
    return {
      subHeader: monthsShortFormat[month] ?? '',
      accessibilityLabel: months[month] ?? '',
      isAchieved,
      status,
      iconName,
    };
  });

/** The months up to the last payment. */
export function getBubbles(pocket: CreditBuilderPocket): BubbleItem[] {
  const { maturity_date } = pocket.credit_builder_loan_terms ?? {};
  const last = maturity_date ? toDateInLocalTimezone(maturity_date) : new Date();
  const { paidMonths } = creditBuilderStatusOf(pocket, false);
  return getBubblesArray(paidMonths, last.getMonth() + 1);
}
