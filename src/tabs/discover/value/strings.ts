import { addStrings } from '@/core/strings/stringTable';

addStrings({
  lifetimeRewardsCardEyebrow: 'Earned and saved so far',
  lifetimeRewardsCardSubheader: 'Since you opened your account',
  lifetimeRewardsCardGrowth: '${amount} more since you last looked',
  lifetimeRewardsCardNone: 'This is where it adds up',
  lifetimeRewardsCardTopUser: 'You’re in the top ${range}% of customers',
  lifetimeRewardsCardTransactions: 'See where it came from',
  lifetimeRewardsCardHowTo: 'How to earn and save more',
});
