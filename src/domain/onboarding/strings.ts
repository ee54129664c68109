import { addStrings } from '@/core/strings/stringTable';

/** What is said while an application is decided. */
addStrings({
  onboardingApplicationSubmittedLoadingTitle: 'Checking your application',
  onboardingApplicationSubmittedLoadingSubtitle: 'This usually takes less than a minute.',
  onboardingApplicationDecisioningDelayedSubtitle:
    'This is taking longer than usual. Please keep the app open.',
  posLoanPrequalLoadingTitle: 'Checking what you could borrow',
  onboardingPosLoanApplicationSubmittedLoadingTitle: 'Checking your loan application',
  onboardingPosLoanApplicationSubmittedLoadingSubtitle: 'This usually takes less than a minute.',
});

addStrings({
  cresswellCommunityBank: 'Cresswell Community Bank',
  leadBank: 'Lead Bank',
  bankProviderTerms: 'Tamlo isn’t a bank. Your account is held at ${partnerBank}, Member FDIC.',
  bankProviderEitherTerms:
    'Tamlo isn’t a bank. Your account is held at Cresswell Community Bank or Lead Bank, Members FDIC.',

  walletDetailsRefusedTitle: 'Some details weren’t saved',
  walletDetailsRefusedText: 'Your wallet isn’t open yet. Check what you entered, then try again.',
  walletUndecidedTitle: 'There’s no answer yet',
  walletUndecidedText: 'Your application is in. Wait a moment, then press Continue again.',
});
