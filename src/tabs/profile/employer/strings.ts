import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profileDetailsBaseEmployerAddressScreenHeader: 'Where do you work?',
  profileDetailsEmployerAddressScreenHeader: 'Employer’s address',
  profileDetailsEmployerAddressUpdated: 'Your employer’s address is updated',
});
