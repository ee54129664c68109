import { addStrings } from '@/core/strings/stringTable';
import '../strings';

/** What everybody is asked for first. */
addStrings({
  onboardingEmailTitle: 'What’s your email address?',
  onboardingEmailLabel: 'Email address',
  onboardingEmailHelperText: 'We’ll send your receipts and statements there.',
});

/** When the app couldn't get something ready for the customer. */
addStrings({
  onboardingStartUserFailedTitle: 'We couldn’t set up your account',
});

/** What to start with. */
addStrings({
  frontDoorTitle: 'What would you like to start with?',
  frontDoorSubtitle: 'You can add more later.',
  frontDoorGetStarted: 'Get started',
  frontDoorCashDescription: 'A checking account with a debit card.',
  frontDoorWalletDescription: 'Pay online and in stores.',
  frontDoorCreditScoreDescription: 'See your score and what moves it.',
  frontDoorCreditCardDescription: 'Earn on what you buy.',
  frontDoorActivateCard: 'Activate a card from a store',
});
