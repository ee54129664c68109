import { addStrings } from '@/core/strings/stringTable';
import '@/components/onboarding/decisionPages/strings';
import '../strings';

addStrings({
  jhookDeniedTitle: 'Your card is ready to use',
  jhookDeniedSubtitle:
    'We can’t open a full checking account for you right now, but you can spend the money on your card. We’ll send you an email that says why.',
});

addStrings({
  onboardingEmployerDataRequestedTitle: 'Almost there, ${firstName}',
  onboardingEmployerDataRequestedNoFirstNameTitle: 'Almost there',
  onboardingEmployerDataRequestedSubtitle:
    'We’re checking a few details with your employer. We’ll email you once your account is open, so there’s nothing more to do now.',
});

addStrings({
  onboardingApprovedTitle: 'You’re approved, ${firstName}!',
  onboardingApprovedNoFirstNameTitle: 'You’re approved!',
  onboardingApprovedSubtitle: 'Your account is open.',
  passcodeKnown: 'Next, sign in with your phone number and passcode.',
  passcodeStillToChoose: 'Next, sign in with your phone number and choose a passcode.',
  onboardingApprovedEarlyPayValueProp: 'Get paid up to 2 days early',
  onboardingApprovedSavingsValueProp: 'Earn up to ${apy}% APY on savings',
  noMonthlyFeesValueProp: 'No monthly fees',

  associateOnboardingSuccessTitle: 'Welcome, ${firstName}!',
  associateOnboardingSuccessSubtitle: 'Your account is open, with more for people at Grovane.',
  associateOnboardingSuccessValueProp1: 'Download the Tamlo app',
  associateOnboardingSuccessValueProp2: 'Get paid up to 3 days early',
  associateOnboardingSuccessContinueText: 'Got it',

  tesselOnboardingSuccessSubtitle: 'Your account is open, ready for what you earn on the road.',
  orrinNewSaverSuccessSubtitle:
    'Your account is open. Now you can put something aside from every paycheck.',
  orrinFennixSuccessSubtitle: 'Your account is open, ready for your Fennix advances.',
  orrinSaveMigrationSuccessSubtitle:
    'Your account is open. What you saved before will show up here once it has been moved.',
  orrinTerminatedEmployeeSuccessSubtitle:
    'Your account is open. It stays yours, wherever you work.',
  getPaidHereLink: 'How to get your pay sent here',

  shopperOnboardingSuccessTitle: 'You’re all set, ${firstName}!',
  shopperOnboardingSuccessContinueText: 'Back to shopping',

  jhookActivationSuccessTitle: 'Your card is active, ${firstName}!',
  jhookActivationSuccessEarlyPayValueProp: 'Get paid up to 2 days early¹',
  jhookActivationFreeDepositsValueProp: 'Add cash for free²',
  jhookActivationNoFeesValueProp: 'No monthly fees',
  earlyPayDisclaimerLink: 'direct deposit',
  earlyPayDisclaimer:
    'Early pay needs direct deposit and depends on when your employer sends your pay.',
  freeCashDepositsDisclaimer: 'At Grovane stores. Other places may charge a fee.',
});
