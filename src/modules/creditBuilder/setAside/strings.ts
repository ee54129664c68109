import { addStrings } from '@/core/strings/stringTable';
import '@/components/paymentAccounts/strings';

addStrings({
  creditBuilderSetAsideFundsTitle: 'Set aside ${amount} for credit builder',
  creditBuilderSetAsideFundsSubtitle:
    'It goes into a savings goal of its own. It’s still your money: you can move it back whenever you like.',
  creditBuilderSetAsideFundsAutopay:
    'Choose that goal under autopay, and it makes your next ${count} payments. Then add money to it or choose another account: if a payment isn’t made in time, we close your credit builder.',
  creditBuilderSetAsideFundsAutopaySingular:
    'Choose that goal under autopay, and it makes your next payment. Then add money to it or choose another account: if a payment isn’t made in time, we close your credit builder.',
  creditBuilderSetAsideFundsAutopayToTheEnd:
    'Choose that goal under autopay, and it makes all the payments that are left.',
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
