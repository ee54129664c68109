import { addStrings } from '@/core/strings/stringTable';

addStrings({
  lifetimeRewardsPointsToast: 'Points earned: ${amount}',
  lifetimeRewardsToastMessage: '${category}: ${amount}',
  lifetimeRewardsToastCashbackCategory: 'Cash back earned',
  lifetimeRewardsToastInterestCategory: 'Interest earned',
  lifetimeRewardsToastRoundupsCategory: 'Saved with round-ups',
});
