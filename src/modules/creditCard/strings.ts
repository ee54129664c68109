import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardErrorAmount: 'Not available',
  creditCardAvailableCredit: 'Available credit',
  creditCardAboutTemporaryLimit: 'About your temporary credit limit',
  creditCardTemporaryCreditLimitSheetTitle: 'You can spend ${temporaryLimit} for now',
  creditCardTemporaryCreditLimitSheetDescription:
    'Your card starts with a temporary limit while we finish setting up your account. After that, your full credit limit of ${creditLimit} is yours to use.',
});
