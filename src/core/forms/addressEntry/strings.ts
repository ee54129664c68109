import { addStrings } from '@/core/strings/stringTable';

addStrings({
  addressFormLine1Placeholder: 'Street address',
  addressFormLine2Placeholder: 'Apartment, suite, unit (optional)',
  addressFormCityPlaceholder: 'City',
  addressFormStatePlaceholder: 'State',
  addressFormPostalCodePlaceholder: 'ZIP code',

  addressSearchEnterManually: 'My address isn’t listed',
  addressSearchDetailsErrorText:
    'We couldn’t load that address. Pick it again, or type it in full.',
  addressFormRefusedText: 'We couldn’t find that address. Check it for typos, then try again.',
  addressFormNotCheckedText: 'We couldn’t check this address. Try again in a moment.',
});
