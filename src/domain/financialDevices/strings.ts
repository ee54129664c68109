import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuDebit: 'Checking',
  /** What the back end calls the checking account. */
  originalCheckingPocketName: 'Spending',
  financialDeviceVerificationNeeded: 'Confirm the small deposits',
  financialDeviceManualReviewNeeded: 'We’re checking it',
  cardNumberLastFourText: 'Ending in ${cardNumberLastFour}',
});
