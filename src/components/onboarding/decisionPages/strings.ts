import { addStrings } from '@/core/strings/stringTable';

/*
 * How the application for a checking account ends without one. Several flows have pages of their own for
 * it, and all of them say the same.
 */

const DENIED = 'We can’t open your account right now';
const IF_WRONG = 'If you think something’s wrong, our';
const WHAT_NEXT = 'tells you what to do next.';

/** Stands for a first name that isn't known. */
addStrings({ sorry: 'Sorry' });

addStrings({
  onboardBankingDeniedTitle: DENIED,
  onboardBankingDeniedSubtitleOne: `You’ll get an email that says why. ${IF_WRONG}`,
  onboardBankingDeniedSubtitleTwo: WHAT_NEXT,

  onboardingApplicationDeniedTitle: DENIED,
  onboardingApplicationDeniedSubtitle1: 'You’ll get an email that says why.',
  onboardingApplicationDeniedSubtitle2: `${IF_WRONG} `,
  onboardingApplicationDeniedSubtitle3: ` ${WHAT_NEXT}`,
});

const IN_REVIEW = 'We’re taking a closer look';
const WAIT =
  'Your application is with our team. You’ll get an email as soon as it’s decided, usually within two business days. There’s nothing more to do.';

addStrings({
  onboardBankingManualReviewTitle: IN_REVIEW,
  onboardBankingManualReviewTitleWeb: IN_REVIEW,
  onboardBankingManualReviewSubtitle: WAIT,

  onboardingManualReviewRequiredTitle: 'Thanks, ${firstName}. We’re taking a closer look',
  onboardingManualReviewRequiredNoFirstNameTitle: IN_REVIEW,
  onboardingManualReviewRequiredSubtitle: WAIT,
});
