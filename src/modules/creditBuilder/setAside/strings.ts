import { addStrings } from '@/core/strings/stringTable';
import '@/components/paymentAccounts/strings';

addStrings({
  creditBuilderSetAsideFundsTitle: 'Set aside ${amount} for credit builder',
  creditBuilderSetAsideFundsSubtitle:
    'It goes into a savings goal of its own. To have it make your next payments, choose that goal under autopay. It’s still your money: you can move it back whenever you like.',
  creditBuilderSetAsideFundsButton: 'Set aside ${amount}',
  creditBuilderSetAsideFundsTerms: 'By tapping “${buttonText}”, you agree to the',
  creditBuilderSetAsideFundsSourceSelectorHeader: 'Take it from',
  creditBuilderSetAsideFundsSaving: 'Setting your money aside',
  creditBuilderSetAsideFundsLoadFailed: 'We couldn’t load this offer',
  creditBuilderSetAsideFundsGone: 'There’s nothing to set aside right now',
  creditBuilderSetAsideFundsTermsFailed:
    'We couldn’t save your agreement to the terms. No money moved. Please try again.',
  creditBuilderSetAsideFundsRefused: 'No money moved. Please try again in a moment.',
  commandThingSetAside: 'your savings goals',
});
