import { addStrings } from '@/core/strings/stringTable';

addStrings({
  lifetimeRewardsToastMessage: '${category}: ${amount}',
  lifetimeRewardsToastCashbackCategory: 'Cash back earned',
  lifetimeRewardsToastInterestCategory: 'Interest earned',
  lifetimeRewardsToastRoundupsCategory: 'Saved with round-ups',
});
