import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOfferFailedTitle: 'We couldn’t save your choice',
  posLoanOfferFailedText: 'Nothing was borrowed. Please try again in a moment.',
});
