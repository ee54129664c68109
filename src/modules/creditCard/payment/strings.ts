import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardPayChooseAmount: 'Choose an amount',
  creditCardPayChooseAmountDueDate: 'Due ${date}',
  creditCardPayChooseAmountPastDueSingular: '${days} day past due',
  creditCardPayChooseAmountPastDue: '${days} days past due',
  creditCardPayNoStatementYet: 'Nothing is due before your first statement. You can pay early.',
  creditCardPayNothingOwed: 'You don’t owe anything right now. You can still pay ahead.',
  creditCardPayMostAtOnce: 'You can pay up to ${maximum} at a time.',
  creditCardPayScheduledAlready: '${amount} is scheduled for ${day}, so we left it out here.',
  creditCardPayScheduledSomeDay: '${amount} is scheduled already, so we left it out here.',
  creditCardPayOnItsWay:
    'Your payment of ${amount} is on its way. Your balance may not count it yet.',
  creditCardPayFrom: 'From ${name}',
  creditCardPayChooseSource: 'Choose an account',

  creditCardPayDefinitionsTitle: 'What each amount means',
  creditCardPayPastDueBalance: 'Past due',
  creditCardPayPastDueBalanceDescription:
    'What was due before and hasn’t been paid. Pay it first to get back on track.',
  creditCardPayMinimumPaymentDue: 'Minimum due',
  creditCardPayMinimumPaymentDueDescription:
    'The least to pay by the due date to avoid a late fee. You pay interest on the rest.',
  creditCardPayStatementBalance: 'Statement balance',
  creditCardPayStatementBalanceDescription:
    'Everything on your last statement. Pay it by the due date, and your purchases cost no interest.',
  creditCardPayCurrentBalance: 'Current balance',
  creditCardPayCurrentBalanceDescription:
    'Everything you owe today, including what you’ve bought since your last statement.',

  creditCardPayConfirmTitle: 'Your payment',
  creditCardPayAmountLabel: 'Amount',
  creditCardPaySourceLabel: 'From',
  creditCardPayDateLabel: 'Date',
  creditCardPayDateTitle: 'When should we pay?',
  creditCardPayNowButton: 'Pay ${amount}',
  creditCardPayScheduleButton: 'Schedule ${amount}',
  creditCardPayAfterCutoff: 'Payments after 6 PM Eastern time count for the next day.',
  creditCardPayAfterDueDate: 'This is after your due date, ${date}. You may be charged a late fee.',
  creditCardPayLessThanMinimum:
    'At least ${minimum} is due by ${date}, so there will be more to pay.',
  creditCardPayNoFunds: 'Your account doesn’t hold that much. Pay less, or choose another account.',
  creditCardPayOwedChanged:
    'What you owe has changed since you chose this amount. Choose the amount again.',
  creditCardPayMoreThanOwed:
    'You owe ${balance}, and ${scheduled} is already scheduled. Together you’d pay more than you owe.',
  creditCardPayMaybeMoreThanOwed:
    'You owe ${balance}, and ${earlier} hasn’t arrived yet. If your balance doesn’t count that, you’d pay more than you owe.',
  creditCardPayMoreThanHeld:
    '${name} holds ${balance} now. If that doesn’t cover the payment, it can’t go through.',
  creditCardPayOverdrawn:
    '${name} is overdrawn, so it can’t pay yet. Add money to it first, or choose another account.',
  /** Completes "Your $25.00 to". */
  creditCardPayPayee: 'your credit card',

  creditCardPayMadeTitle: 'You paid ${amount}',
  creditCardPayMadeText: 'The payment stays pending for a few days. Your balance may follow later.',
  creditCardPayScheduledTitle: '${amount} is scheduled',
  creditCardPayScheduledText: 'We’ll make the payment on ${day}. You can cancel it until then.',
});
