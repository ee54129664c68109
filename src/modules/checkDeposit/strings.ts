import { addStrings } from '@/core/strings/stringTable';

addStrings({
  remoteCheckDepositTitle: 'Deposit a check',
  remoteCheckDepositAmountLabel: 'Amount on the check',
  remoteCheckDepositOriginAccountText: 'Deposit to',
  remoteCheckDepositLimitsLink: 'Deposit limits',
  remoteCheckDepositContinueButton: 'Continue',
  remoteCheckDepositErrorText: '${errorDescription}',

  // When it can't go on
  remoteCheckDepositLoadFailed: 'We can’t take checks right now',
  remoteCheckDepositNoLimitText: 'You can’t deposit a check right now. Try again tomorrow.',
  remoteCheckDepositAccountClosedText: '${name} doesn’t take checks. Choose another account.',

  // Photos
  remoteCheckDepositPhotosHeader: 'Photos of your check',
  remoteCheckDepositTipsButton: 'Tips',
  remoteCheckDepositFront: 'Front',
  remoteCheckDepositBack: 'Back',
  remoteCheckDepositPhotoMissing: '${side}: take a photo',
  remoteCheckDepositPhotoTaken: '${side}: photo taken. Take it again',
  remoteCheckDepositPhotoUnclear: '${side}: the photo isn’t clear. Take it again',
  remoteCheckDepositPhotosInfo: 'Sign the back first, and write “For mobile deposit only”.',
  remoteCheckDepositRetakeInfo:
    'Take at least one side again. The new photo replaces the first one.',
  remoteCheckDepositCameraDenied:
    'To take photos of your check, allow the camera in your settings.',
  remoteCheckDepositCameraErrorHeader: 'We couldn’t take the photo',
  remoteCheckDepositCameraErrorSubheader: 'Nothing was sent. Please try again.',
  remoteCheckDepositNoCameraHeader: 'You can’t take photos of checks here',
  remoteCheckDepositNoCameraSubheader: 'Nothing was sent. Add money another way.',

  // Confirming
  remoteCheckDepositConfirmHeader: 'Deposit ${amount}?',
  remoteCheckDepositConfirmSubheader:
    'It goes to ${name}. Deposit this check only here, and only once.',
  remoteCheckDepositConfirmButton: 'Deposit',
  remoteCheckDepositSendingText: 'Sending your check…',

  // What went wrong
  remoteCheckDepositNotMadeHeader: 'Your check wasn’t deposited',
  remoteCheckDepositUnreachedSubheader:
    'We couldn’t reach the bank. Your photos are still here. Please try again in a moment.',
  remoteCheckDepositRefusedSubheader:
    'The bank didn’t take it. Check the amount and your photos, then try again.',
  remoteCheckDepositInDoubtHeader: 'We don’t know yet if your check was deposited',
  remoteCheckDepositInDoubtText:
    'We got no clear answer when we sent your check for ${amount}. If it didn’t arrive, we’ll deposit it now. Either way it’s deposited only once.',
  remoteCheckDepositInDoubtButton: 'Finish this deposit',
  remoteCheckDepositAnotherButton: 'Deposit a different check',
  remoteCheckDepositStillInDoubtHeader: 'We still can’t tell',
  remoteCheckDepositStillInDoubtSubheader:
    'We couldn’t reach the bank. Please try again in a few minutes, and don’t deposit this check elsewhere. You can deposit a different one in the meantime.',
  remoteCheckDepositNotFoundHeader: 'We can’t find this deposit',
  remoteCheckDepositNotFoundSubheader:
    'Look in your activity. If your check isn’t there, you can deposit it again.',

  // The verdict
  remoteCheckDepositAcceptedHeader: 'Your check is on its way',
  remoteCheckDepositAcceptedDescription:
    'Your ${amount} should arrive in ${rdcEstimatedDaysMin} to ${rdcEstimatedDaysMax} business days. Keep the check until then.',
  remoteCheckDepositNeedsReviewHeader: 'We’re looking at your check',
  remoteCheckDepositNeedsReviewDescription:
    'We have it, so please don’t deposit it again. You’ll see in your activity when the money is there.',
  remoteCheckDepositRejectedHeader: 'Your check wasn’t deposited',
  remoteCheckDepositRejectedDescription: 'No money was added to your account.',
  remoteCheckDepositRetakeButton: 'Take new photos',
  remoteCheckDepositNeedsReviewContinueButton: 'Keep these photos',

  // Limits and tips
  remoteCheckDepositTipsHeader: 'Deposit limits',
  remoteCheckDepositDailyLimitText: 'daily',
  remoteCheckDepositWeeklyLimitText: 'weekly',
  remoteCheckDepositMonthlyLimitText: 'monthly',
  remoteCheckDepositOtherLimitText: 'deposit',
  remoteCheckDepositLimitItem: '${limitType} limit: ${limitAmount}',
  photoTipsSheetHeader: 'Photo tips',
  photoTipsSheetGoodLight: 'Lay the check flat on something dark, in good light',
  photoTipsSheetRecentCheck: 'Use a check from the last six months',
  photoTipsSheetEndorseChecksLabel: 'Sign the back',
  photoTipsSheetEndorseChecksSecondaryLabel: 'Write “For mobile deposit only” below your name.',

  // For customers who can’t deposit checks yet
  rdcCrossSellInterstitialHeader: 'Deposit checks with a photo',
  rdcCrossSellInterstitialBody1: 'No trip to the bank: it comes with Cash plus.',
  rdcCrossSellInterstitialBody2:
    'Get ${depositGoal} in direct deposits or hold ${balanceGoal} in a month to unlock it.',
  rdcCrossSellInterstitialDisclaimer: 'It’s yours each month that you do one of the two.',
  rdcCrossSellInterstitialButton: 'Set up direct deposit',
});
