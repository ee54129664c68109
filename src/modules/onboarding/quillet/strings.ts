import { addStrings } from '@/core/strings/stringTable';
import '@/components/onboarding/strings';

/** What customers of the partner's service desk agree to before they sign up. */
addStrings({
  quilletConsentButton: 'Agree and continue',

  checkDepositOnboardingTitle: 'Put your check into your own account',
  checkDepositOnboardingSubtitle: 'Open a free account, and the service desk deposits your check.',
  checkDepositOnboardingPromotionTitle: 'Get ${amount} with your first check',
  checkDepositOnboardingMinimumValueProp: 'Checks of ${minimum} or more',
  checkDepositOnboardingFeeValueProp: 'No monthly fee',
  checkDepositOnboardingTimeValueProp: 'Ready in about five minutes',

  retailGlobalTransferOnboardingHeader: 'Send money around the world',
  retailGlobalTransferOnboardingSubheader:
    'Open a free account, and finish the transfer you started.',
  retailGlobalTransferSlideOneTitle: 'To bank accounts and cash pickup in many countries',
  retailGlobalTransferSlideTwoTitle: 'You see every fee before you send',
  retailGlobalTransferSlideThreeTitle: 'Add cash at the same desk',
  retailGlobalTransferOnboardingDisclaimerExchangeRates:
    'Exchange rates change, and providers earn money when they convert yours.',

  genericOnboardingTitle: 'Open your checking account',
  genericOnboardingSubtitle: 'It’s free and takes five minutes. Add cash right after.',
  genericOnboardingFeeValueProp: 'No monthly fee, no minimum balance',
  genericOnboardingCashValueProp: 'Add and take out cash in stores',
  genericOnboardingPayValueProp: 'Get paid up to two days early',

  genericOnboardingTermsAndConditionsPart1:
    'You let the service desk and Tamlo share your phone number and what you came for. Our ',
  genericOnboardingPrivacyPoliciesLinkText: 'Privacy Notice',
  genericOnboardingTermsAndConditionsPart2: ' and ',
  genericOnboardingTermsOfServiceLinkText: 'Terms of Service',
  genericOnboardingTermsAndConditionsPart3: ' apply.',

  quilletConsentUnavailableTitle: 'This page didn’t open',
  quilletConsentUnavailableSubtitle:
    'Nothing was sent. Try again, or ask at the service desk for a new link.',
  quilletOnboardingConsentExpiredTitle: 'This link doesn’t work anymore',
  quilletOnboardingConsentExpiredSubtitle:
    'Ask at the service desk for a new one. If you already have an account, open the app to use it.',
  quilletOnboardingExitModalSubheader:
    'We’ve saved what you’ve told us so far. To finish later, open the link from the service desk again.',
});

/** While the desk puts money into the new account. */
addStrings({
  quilletOnboardingPollingForCardFundStatusTitle: 'Your account is open',
  quilletOnboardingPollingForCardFundStatusSubtitle:
    'The service desk is adding your money. This page will continue automatically once it’s there.',
  retailGlobalTransferPollingForCardFundStatusSubtitle:
    'Please pay for your transfer at the service desk. This page will continue automatically once that’s done.',
  quilletOnboardingSuccessCardFundedSubtitle:
    'That’s what your new card holds. Choose its PIN next, and you can pay with it right away.',
  quilletOnboardingSuccessCardFundedButton: 'Choose a PIN',
});

/** How a visit at the desk ends. */
addStrings({
  onboardingResetPasscodeCompleteTitle: 'You’re all set!',
  quilletOnboardingSuccessfulSubtitle: 'Your account is ready to use.',
  quilletOnboardingSuccessfulContinueText: 'Continue',
  quilletMoneyNotThereSubtitle:
    'Your money isn’t in it yet. Ask at the service desk about it. You’ll see it in the app once it’s there.',
  quilletCardLacksPinTitle: 'Your money is on your card',
  quilletCardLacksPinSubtitle: 'To pay with it you need a PIN. Choose it now, or later in the app.',
  quilletPutOffButton: 'Not now',
  quilletTransferPaidTitle: 'Your money is in your account',
  quilletTransferLoadingSubtitle: 'Next, you’ll check your transfer and send it.',
  quilletTransferNotPaidSubtitle:
    'Your transfer abroad hasn’t been sent yet. Once you’ve paid for it at the service desk, you can finish it here or in the app.',
  quilletTransferNotSentSubtitle:
    'Your transfer abroad hasn’t been sent yet. Finish it now, or later in the app.',

  checkDepositOnboardingApplicationDeniedTitle: '${firstName}, we can’t open an account for you',
  checkDepositOnboardingApplicationDeniedSubtitle:
    'Your check wasn’t deposited. The service desk can cash it or hand it back. We’ll email you the reasons for our decision.',
  checkDepositOnboardingApplicationDeniedAction: 'What you can do',
  genericOnboardingApplicationDeniedTitle: 'We can’t open an account for you',
  genericOnboardingApplicationDeniedSubtitle:
    'No money was moved. We’ll email you the reasons for our decision.',
  genericOnboardingApplicationDeniedAction: 'What you can do',
  retailGlobalTransferOnboardingDeniedTitle: 'We can’t send your transfer',
  retailGlobalTransferOnboardingDeniedBody1:
    'We couldn’t open an account for you, so no money was sent. We’ll email you the reasons. Here is ',
  retailGlobalTransferOnboardingDeniedBody2: 'what you can do',
  retailGlobalTransferOnboardingDeniedBody3: '.',

  quilletLinkVisitFailedTitle: 'We couldn’t connect your visit',
  retailGlobalTransferExistingTitle: 'You already have an account',
  retailGlobalTransferExistingSubtitle:
    'It holds ${balance}. Finish your transfer with it, or add money first.',
  retailGlobalTransferExistingNoBalanceSubtitle:
    'Finish your transfer with it, or add money first.',
  retailGlobalTransferExistingFinishTransferButton: 'Finish the transfer',
  retailGlobalTransferExistingAddFundsButton: 'Add money',
  checkDepositExistingTitle: 'You already have an account',
  checkDepositExistingSubtitle:
    'Hand your check to the service desk. It will be deposited into this account, and you’ll see it in the app.',
  genericExistingTitle: 'You already have an account',
  genericExistingSubtitle: 'Use that one. There’s nothing more to do at the service desk.',
});
