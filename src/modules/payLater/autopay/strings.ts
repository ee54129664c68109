import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';
import '@/domain/payLater/strings';

addStrings({
  manageLoanAutopayStatusOn: 'Autopay is on',
  manageLoanAutopayStatusOff: 'Autopay is off',
  manageLoanAutopayStatusOffText: 'Never miss a due date',
  manageLoanAutopaySubcardHeader: 'Next payment',

  manageLoanAutopayOnText: 'We make each payment for you on the day it’s due.',
  manageLoanAutopayOffTitle: 'Put your payments on autopay',
  manageLoanAutopayOffText: 'Each payment is made on the day it’s due. You can stop at any time.',
  manageLoanAutopayAmountLabel: 'Next payment',
  manageLoanAutopayAmountOngoingLabel: 'Each payment',
  manageLoanAutopayDueDateLabel: 'Due date',
  manageLoanAutopayFrequencyLabel: 'How often',
  manageLoanAutopayEveryTwoWeeksText: 'Every two weeks',
  manageLoanAutopayEveryMonthText: 'Every month',
  manageLoanAutopayAddPaymentMethodText: 'Choose how to pay',
  manageLoanAutopayAuthorization:
    'Vostrel takes what is due from the card or account above on each due date, until your loan is paid off. See',
  manageLoanAutopayTermsLink: 'Vostrel’s terms',
  manageLoanAutopayTurnOnAutopayText: 'Turn on autopay',
  manageLoanAutopayConfirmAutopayText: 'Use this for autopay',
  manageLoanAutopayTurnOffText: 'Turn off autopay',
  manageLoanAutopayVostrelDisclosure:
    'We’ll share this card or account with Vostrel, who lends you the money, so that it can take your payments.',

  manageLoanAutopayTurnedOn: 'Autopay is on',
  manageLoanAutopayTurnedOnText: 'Your next payment will be made on ${date}.',
  manageLoanAutopayChanged: 'Autopay now uses ${name}',
  manageLoanAutopayTurnedOff: 'Autopay is off',
  manageLoanAutopayTurnOffTitle: 'Turn off autopay?',
  manageLoanAutopayTurnOffBody:
    'You’ll make your payments yourself. The next one is ${amount}, due ${date}.',
  manageLoanAutopayTurnOffBodyShort: 'You’ll make your payments yourself.',
});
