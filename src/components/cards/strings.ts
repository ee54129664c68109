import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingCardNumber: 'Card number',
  posLoanOnboardingCardCVC: 'Security code (CVC)',
});
