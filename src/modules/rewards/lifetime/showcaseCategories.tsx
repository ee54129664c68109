import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { ColorKey } from 'vantu-ui/theme/colors';
import {
  CashbackValueShowcaseIcon,
  InterestsValueShowcaseIcon,
  RoundupsValueShowcaseIcon,
} from '@/components/transactions/TransactionIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** The kinds of reward that the account's lifetime counts, in the order in which they stand. */
export const SHOWCASE_CATEGORIES = [
  {
    key: 'cashback',
    label: templateTs1('lifetimeRewardsShowcaseCashBack'),
    color: 'green',
    analytics: ['CashBackFilter'],
    leftNode: (
      <CashbackValueShowcaseIcon
        variant="filter"
        iconTestId="value-showcase-transactions-cashback-filter"
      />
    ),
  },
  {
    key: 'interests',
    label: templateTs1('lifetimeRewardsShowcaseInterest'),
    color: 'azure',
    analytics: ['InterestFilter'],
    leftNode: (
      <InterestsValueShowcaseIcon
        variant="filter"
        iconTestId="value-showcase-transactions-interests-filter"
      />
    ),
  },
  {
    key: 'roundups',
    label: templateTs1('lifetimeRewardsShowcaseRoundUps'),
    color: 'yellow',
    analytics: ['RoundUpsFilter'],
    leftNode: (
      <RoundupsValueShowcaseIcon
        variant="filter"
        iconTestId="value-showcase-transactions-roundups-filter"
      />
    ),
  },
] as const satisfies {
  key: string;
  color: ColorKey;
  label: string;
  analytics: AnalyticsPair;
  leftNode: ReactNode;
}[];
