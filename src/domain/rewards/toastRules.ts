import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LifetimeValues } from '@/domain/transactions/endpoints';
import './strings';

type LifetimeCategoryValue = LifetimeValues['categories'][number];
/** Dollars earned since the customer was last told. */
type CategoryDifference = { category: string; difference: number };
export type LifetimeToastMessage = { message?: string };

/** The other categories are contained in cash back. */
export const VALID_CATEGORIES = ['interests', 'roundups', 'cashback'];

const COPY_MAP: Record<string, string> = {
  cashback: 'lifetimeRewardsToastCashbackCategory',
  interests: 'lifetimeRewardsToastInterestCategory',
  roundups: 'lifetimeRewardsToastRoundupsCategory',
};

/** 0.03 less 0.02 falls short of a cent in binary fractions. */
export const growthOf = (latest: number, before = 0): number =>
  Math.max(0, Math.round((latest - before) * 1e6) / 1e6);

export const isDifferenceValid = ({ difference }: { difference: number }) => difference >= 0.01;

export const isToastMessageValid = (toast: LifetimeToastMessage): toast is { message: string } =>
  Boolean(toast.message);

export const mapCategoriesValues = (values: {
  categories: LifetimeCategoryValue[];
  storedCategories: LifetimeCategoryValue[];
}): CategoryDifference[] =>
  values.categories.map(({ category, rewardsTotal }) => {
    const stored = values.storedCategories.find((each) => each.category === category);
    return { category, difference: growthOf(rewardsTotal, stored?.rewardsTotal) };
  });

/** One entry for each category that grew, in the order in which they first appear. */
export function getGroupedCategories({ categories }: { categories: CategoryDifference[] }) {
  const sums = new Map<string, number>();
  for (const { category, difference } of categories.filter(isDifferenceValid)) {
    sums.set(category, (sums.get(category) ?? 0) + difference);
  }
  return Array.from(sums, ([category, difference]) => ({ category, difference }));
}

export function getToastMessage({
  category,
  difference,
}: CategoryDifference): LifetimeToastMessage {
  const name = COPY_MAP[category];
  if (!name || !isDifferenceValid({ difference })) return {};
  return {
    message: templateTs1('lifetimeRewardsToastMessage', {
      amount: safeToCurrencyFormat({ value: difference }),
      category: templateTs1(name),
    }),
  };
}

/** Points are told whole, or to one decimal. */
export function getPointsToastMessage({
  difference,
}: {
  difference: number;
}): LifetimeToastMessage {
  if (!isDifferenceValid({ difference })) return {};
  const amount = difference.toLocaleString('en-US', {
    minimumFractionDigits: Number.isInteger(difference) ? 0 : 1,
    maximumFractionDigits: 1,
  });
  return { message: templateTs1('lifetimeRewardsPointsToast', { amount }) };
}
