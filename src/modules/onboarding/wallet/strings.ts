import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloHomeAddressHeader: 'Where do you live?',
  tamloHomeAddressLabel: 'Home address',
  tamloHomeAddressButton: 'Open my wallet',
  onboardingApplicationSubmittedLoadingTitle: 'Opening your wallet',
  onboardingApplicationSubmittedLoadingSubtitle: 'This takes a few seconds.',
});
