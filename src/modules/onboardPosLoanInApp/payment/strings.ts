import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingManualAchErrorHeader: 'This account can’t pay your loan',
  posLoanOnboardingManualAchErrorSubheader:
    'The bank turned it down. Nothing was paid, and your offer still stands.',
  posLoanOnboardingManualAchErrorPayWithDebitButton: 'Pay with a debit card',
});
