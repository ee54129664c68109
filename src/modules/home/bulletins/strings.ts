import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardBulletinClosedHeader: 'Your ${cardType} card is closed',
  creditCardBulletinClosedSubheader:
    'You can’t use it to pay anymore. What you still owe stays due until it’s paid.',
  creditCardBulletinPaymentOverdueHeader: 'Your card payment is late',
  creditCardBulletinPaymentOverdueSubheader: 'Pay now to keep using your card.',
  creditCardBulletinPaymentOverdueButton: 'Pay now',
});
