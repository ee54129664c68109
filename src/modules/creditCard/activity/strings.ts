import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardActivityEmptyHeader: 'No activity yet',
  creditCardActivityEmptyText: 'Your purchases and payments will show up here.',
  creditCardActivityHiddenHeader: 'Your activity isn’t available right now',
  creditCardActivityHiddenText: 'Your card and your account haven’t changed. Check back later.',
});
