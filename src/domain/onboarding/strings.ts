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

/** When an application, or a question to the lender, can't be sent, or isn't decided in time. */
addStrings({
  applicationInDoubtHeader: 'We don’t know yet if that arrived',
  applicationInDoubtText:
    'Please try again in a moment. If it did, we’ll pick up from there. Nothing is sent twice.',
  applicationUndecidedHeader: 'There’s no answer yet',
  applicationUndecidedText:
    'Your application is in, and the bank needs more time. We’ll email you as soon as it’s decided.',
  applicationExpiredHeader: 'This application has expired',
  applicationExpiredSubheader:
    'It was left open for too long, and wasn’t sent. Please close it, and apply again.',
  newTermsHeader: 'The bank’s terms have changed',
  newTermsSubheader:
    'Your account isn’t open yet. Please read the new terms, and submit your application once more.',
  onboardingTermsFailedHeader: 'We couldn’t save your agreement to the terms',
  onboardingTermsFailedSubheader: 'Nothing was submitted. Please try again in a moment.',
});

addStrings({
  cresswellCommunityBank: 'Cresswell Community Bank',
  leadBank: 'Lead Bank',
  bankProviderTerms: 'Tamlo isn’t a bank. Your account is held at ${partnerBank}, Member FDIC.',
  bankProviderEitherTerms:
    'Tamlo isn’t a bank. Your account is held at Cresswell Community Bank or Lead Bank, Members FDIC.',

  detailsRefusedTitle: 'Some details weren’t saved',
  detailsRefusedText:
    'We couldn’t save: ${details}. Your application wasn’t sent. Check what you entered, then try again.',
  detail_email: 'email address',
  detail_homeAddress: 'home address',
  detail_firstLastName: 'name',
  detail_ssnOrItin: 'SSN or ITIN',
  detail_dateOfBirth: 'date of birth',
});
