import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardPreparingCard: 'We’re making your credit card',
  creditCardShippedCard: 'Your credit card is in the mail',
  creditCardArrivedCard: 'Your credit card should have arrived',
  creditCardTrackerDetails: 'Details',

  creditCardTrackerOrderedTitle: 'Ordered',
  creditCardTrackerShippedTitle: 'Mailed',
  creditCardTrackerArrivedTitle: 'Arrived',
  creditCardTrackerEstDate: 'Around ${date}',
  creditCardTrackerArrivingBy: 'It should have arrived by ${date}.',
  debitCardTrackerStatusShippedEarly: 'Already have it?',
  creditCardTrackerActivateCard: 'Activate it now',
  creditCardTrackerActivateYourCard: 'Activate card',
  creditCardTrackerAddWalletInfo: 'You can pay with ${mobileOS} Pay before your card arrives.',
  creditCardTrackerVirtualCardInfo:
    'You can shop online with your virtual card before this one arrives.',
  creditCardTrackerViewVirtualCardNumber: 'See my virtual card',
});
