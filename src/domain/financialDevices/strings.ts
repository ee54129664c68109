import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuDebit: 'Checking',
  financialDeviceVerificationNeeded: 'Confirm the small deposits',
  financialDeviceManualReviewNeeded: 'We’re checking it',
  cardNumberLastFourText: 'Ending in ${cardNumberLastFour}',
});
