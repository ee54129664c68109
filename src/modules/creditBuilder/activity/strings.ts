import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderPaymentActivityTitle: 'Payment activity',
  creditBuilderPaymentActivityFailed: 'We couldn’t load your payments',
  checkingNoActivityL1: 'No activity yet',
  checkingNoActivityL2: 'Your payments will show here.',
  creditBuilderPaymentActivityCellSubtitle: '${amount} payment',
  creditBuilderPaymentActivityCellAutopaySubtitle: '${amount} autopay payment',
  creditBuilderPaymentActivityCellPayoutSubtitle: '${amount} back to you',
  creditBuilderTransactionPaymentErrorSubtitle: '${amount} payment didn’t go through',
  creditBuilderTransactionAutopayErrorSubtitle: '${amount} autopay didn’t go through',
  creditBuilderLateFeeSubtitle: '${amount} late fee',
});
