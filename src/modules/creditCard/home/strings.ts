import { addStrings } from '@/core/strings/stringTable';
import '@/components/paySheet/strings';

addStrings({
  creditCardHomeLoadFailed: 'We couldn’t load your credit card',
  creditCardHomeNoCardTitle: 'You don’t have a credit card with us',
  creditCardHomeNoCardText: 'Once you have one, it shows here.',
  creditCardHomeOutdated: 'We couldn’t check for updates. What you see may be out of date.',

  creditCardBalanceLabel: 'Current balance',
  creditCardBalanceAvailable: '${available} available of your ${limit} limit',
  creditCardBalanceNoPaymentDue: 'No payment due',
  creditCardBalancePaymentDueOn: 'Payment due ${date}',
  creditCardBalancePastDueSomeDays: '${amount} is past due',
  creditCardBalancePastDueSingular: '${amount} is ${days} day past due',
  creditCardBalancePastDue: '${amount} is ${days} days past due',
  /** Stands before the statement balance, of which autopay may pay a part. */
  creditCardBalanceAutoPayScheduled: 'Autopay ${date} · Statement balance',
  creditCardBalanceMiniMiranda:
    'This is an attempt to collect a debt. Any information obtained will be used for that purpose.',
  creditCardBalancePaymentAssistance:
    'Having trouble paying? Call ${phone}, and we’ll find a way together.',
  creditCardBalanceAutopayOn: 'Autopay is on',
  creditCardBalanceAutopayOff: 'Set up autopay',

  creditCardSpentInMonth: 'Spent in ${month}',
  creditCardSpentUnknown: 'Not available',

  creditCardBalanceActivityEmptyPrimary: 'No activity yet',
  creditCardBalanceActivityEmptySecondary: 'What you buy with your card will show here.',
  creditCardBalanceActivityErrorPrimary: 'We couldn’t load your activity',
});
