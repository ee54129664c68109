import { addStrings } from '@/core/strings/stringTable';
import '../strings';

/** The questions of an application. */
addStrings({
  onboardingHomeAddressSearchHeader: 'Where do you live?',
  addressSearchPlaceholder: 'Street address',
  onboardingEditHomeAddressHeader: 'Check your home address',
  onboardingHomeAddressConfirmationHeader: 'Is this where you live?',
  onboardingHomeAddressConfirmationSubheader:
    'We’ll send your mail here too, unless you’d like it somewhere else.',
  onboardingDifferentMailingAddress: 'Use a different mailing address',

  onboardingMailingAddressSearchHeader: 'Where should we send your mail?',
  onboardingMailingAddressSearchHelper: 'A PO box is fine.',
  onboardingMailToHomeAddress: 'Use my home address',
  onboardingEditMailingAddressHeader: 'Check your mailing address',
  onboardingMailingAddressConfirmationHeader: 'We’ll send your mail here',

  onboardingSsnNotNeeded: 'You can leave this empty.',
  onboardingNoSsnSheetTitle: 'No Social Security number?',
  onboardingNoSsnSheetBody:
    'You can enter an ITIN instead. Without either one, you can still use the money on your card.',
  onboardingNoSsnEnterItin: 'Enter my ITIN',
  onboardingNoSsnGoWithout: 'Continue without one',
});

/** Proof that is asked for after an application is submitted. */
addStrings({
  onboardingFullSsnStepupHeader: 'We need your full SSN or ITIN',
  onboardingFullSsnStepupSubheader:
    'We couldn’t find you in our records yet. Please enter all nine digits.',
});
