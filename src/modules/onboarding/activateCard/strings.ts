import { addStrings } from '@/core/strings/stringTable';
import '../strings';

addStrings({
  jhookLandingTitle: 'Activate your new card',
  jhookLandingRegisterCardValueProp: 'Enter your card',
  jhookLandingVerifyIdentityValueProp: 'Confirm who you are',
  jhookLandingCreateAccount: 'Open your account',

  activateCardDetailsTitle: 'Enter your card',
  activateCardDetailsSubtitle: 'You’ll find the number and the security code on the card itself.',
  activateCardLinkFailedHeader: 'We couldn’t add this card',
  activateCardLinkFailedSubheader:
    'Check the number and the security code, and try again. If the card was just paid for, give the store’s register a few minutes.',
  activateCardTakenSubheader:
    'It’s already part of another account. If that wasn’t you, please contact support.',

  jhookActivateByCreatingAccount:
    'Your card is added. Open a free account to use the money on it, which takes about five minutes.',

  activateCardWaitingTitle: 'Getting your card ready',
  activateCardWaitingSubtitle: 'Next, you’ll choose its PIN. This can take a minute.',

  onboardingRetailIdentityVerificationModalTitle: 'Skip the ID check?',
  onboardingRetailIdentityVerificationModalSubtitle:
    'You can still use your card, but without the full checking account that comes with it.',
  onboardingRetailIdentityVerificationModalPrimaryButton: 'Check my ID',
  onboardingRetailIdentityVerificationModalSecondaryButton: 'Skip it',
});
