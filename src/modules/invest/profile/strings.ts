import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investAddressTitle: 'Is this your home address?',
  investAddressSubtitle: 'Your broker needs to know where you live, for taxes and for letters.',
  investAddressLabel: 'Home address',
  investAddressEdit: 'Change',
  investAddressDone: 'Yes, it is',
});
