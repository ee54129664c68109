import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloHomeAddressHeader: 'Where do you live?',
  tamloHomeAddressLabel: 'Home address',
  tamloHomeAddressButton: 'Open my wallet',
});
