import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cashAdvanceTuckUnderTitle: 'Cash advance',
  cashAdvanceTuckUnderAvailable: 'Up to ${amount} available',
  cashAdvanceTuckUnderOwed: '${amount} to repay',
  cashAdvanceTuckUnderLate: '${amount} past due',
  cashAdvanceTuckUnderOptedOut: 'Turned off',
  cashAdvanceTuckUnderUnavailable: 'Not available right now',
  cashAdvanceTuckUnderOffer: 'See how it works',
  cashAdvanceTuckUnderError: 'Couldn’t load. Try again',
});
