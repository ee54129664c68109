import { addStrings } from '@/core/strings/stringTable';

addStrings({
  emailPlaceholder: 'Email address',
  accountNumberPlaceholder: 'Account number',
  routingNumberPlaceholder: 'Routing number',
  taxIdLastFourInputLabelDefault: 'Last four digits of your SSN or ITIN',
  passwordlessCodeHelperText: 'We’ll send you a code to confirm it’s you.',
  onboardingMaskSSN: '•••-••-${ssnOrItin}',
});
