import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investRecurringTitle: 'Recurring investments',
  investRecurringNewButton: 'New recurring investment',
  investRecurringFailed: 'Your recurring investments couldn’t be loaded',
  investRecurringInvestmentsEmptyTitle: 'Invest a little, regularly',
  investRecurringInvestmentsEmptySubtitle:
    'Choose a share, an amount and how often. We buy for you until you stop it.',
  investRecurringCellPayer: 'From ${account}',

  investRecurringSearchTitle: 'What would you like to buy?',
  investRecurringAssetSearchNoResultsBody: 'Check the spelling, or look for another one.',

  investRecurringDetailFrom: 'From',
  investRecurringDetailSymbol: 'Symbol',
  investRecurringDetailFrequency: 'How often',
  investRecurringEndButton: 'End recurring investment',
  investRecurringEnded: 'Your recurring investment has ended',

  investAccountFrozenBulletinHeader: 'Your brokerage account is frozen',
  investAccountFrozenBulletinSubheader: 'Nothing is bought for you until that is settled.',
});
