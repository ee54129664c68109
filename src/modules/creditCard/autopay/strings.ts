import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';

addStrings({
  creditCardAutopayOffHeader: 'Never miss a due date',
  creditCardAutopayOffSubheader: 'Choose what to pay, and we’ll take care of it each month.',
  creditCardAutopayOnHeader: 'Autopay is on',
  creditCardAutopayNextPayment: 'Next payment: ${date}',
  creditCardAutopayLoadFailed: 'We couldn’t load your autopay',

  creditCardAutopayAmountLabel: 'Pay each month',
  creditCardAutopayPaymentAmountStatementBalanceTitle: 'Statement balance',
  creditCardAutopayPaymentAmountStatementBalanceDescription: 'You pay no interest on purchases.',
  creditCardAutopayPaymentAmountMinDueTitle: 'Minimum due',
  creditCardAutopayPaymentAmountMinDueDescription:
    'Keeps your account in good standing. You pay interest on the rest.',
  creditCardAutopayPaymentAmountOtherTitle: 'Another amount',
  creditCardAutopayPaymentAmountOtherDescription: 'The same each month.',
  creditCardAutopayPaymentAmountOtherSelected: '${amount} each month',
  creditCardAutopayCustomAmountTitle: 'How much each time?',
  creditCardAutopaySourceLabel: 'Pay from',
  creditCardAutopaySourceNone: 'Choose an account',

  creditCardAutopayOtherAmountDisclaimer:
    'If you owe less than this amount, we only pay what you owe. If more is due, pay the rest yourself.',
  creditCardAutopayDisclaimer: 'By continuing, you agree to the',

  creditCardAutopayTurnOn: 'Turn on autopay',
  creditCardAutopayUpdate: 'Save changes',
  creditCardAutopayTurnOff: 'Turn off autopay',

  creditCardAutopayEnrollTitle: 'Autopay is on',
  creditCardAutopayUpdateTitle: 'Your autopay is updated',
  creditCardAutopaySavedBody: 'We’ll pay ${what} ${when}.',
  creditCardAutopayWhatBalance: 'your statement balance',
  creditCardAutopayWhatMinimum: 'the minimum due',
  creditCardAutopayOnDay: 'on the ${day} of each month',
  creditCardAutopayOnDueDate: 'each month when it’s due',
  creditCardAutopayFromNextMonth:
    'It starts next month. If this month’s payment is still due, make it yourself.',

  creditCardAutopayOffTitle: 'Turn off autopay?',
  creditCardAutopayOffBody: 'From now on, make your payments yourself, ${when}.',
  creditCardAutopayByDay: 'by the ${day} of each month',
  creditCardAutopayByDueDate: 'by each due date',
  creditCardAutopayOffButton: 'Turn off',
  creditCardAutopayIsOff: 'Autopay is off',

  creditCardAutopayErrorTitle: 'Your autopay hasn’t changed',
  creditCardAutopayErrorBody:
    'We couldn’t save it. Your choices are still here, so you can try again.',
});
