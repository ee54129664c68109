/*
 * Registers the wording of the identity check and of the screens that lead to it. The call to
 * `addStrings` runs when the module is loaded and nothing is exported, so other code imports it
 * for that effect alone, before it looks up one of these keys.
 */
import { addStrings } from '@/core/strings/stringTable';

// Disclaimers are cut where a link begins or ends, so the spaces at their edges matter:
// disclaimer, first link, ` and ` and second link join into one sentence. `${buttonText}` stands
// in plain quotes, so JavaScript doesn't fill it in and it stays in the stored text as a
// placeholder.
addStrings({
  identityVerificationStepUpTitle: 'Let’s make sure it’s you',
  identityVerificationStepUpSubtitle:
    'Before we make this change, please verify your identity. Have your ID ready; it takes about two minutes.',
  identityVerificationStepUpButton: 'Verify my identity',
  identityVerificationStepUpDisclaimer1: 'By tapping “${buttonText}”, you agree to Persona’s ',
  identityVerificationStepUpLink1: 'Biometric Consent and Class Action Waiver',
  identityVerificationStepUpDisclaimerAnd: ' and ',
  identityVerificationStepUpLink2: 'Privacy Policy',

  identityCheckUnreachedHeader: 'We can’t reach the identity check right now',
  identityCheckUnreachedBody:
    'You’re not verified yet. Check your internet connection, then try again.',

  identityCheckCameraDenied: 'To show us your ID, allow the camera in your settings.',

  onboardingIdentityVerificationSoftStepUpTitle: 'Finish in the app',
  onboardingIdentityVerificationSoftStepUpSubtitle:
    'We need to check your ID, which works best with your phone’s camera. Get the Tamlo app and sign in with the same phone number to continue.',
  onboardingIdentityVerificationSoftStepUpCTAText: 'Get the app',

  onboardingIdentityVerificationStepUpButton: 'Verify identity',
  onboardingIdentityVerificationStepUpDisclaimer1:
    'Persona checks your identity for us. By tapping “${buttonText}”, you agree to its ',
  onboardingIdentityVerificationStepUpLink1: 'Biometric Consent and Class Action Waiver',
  onboardingIdentityVerificationStepUpDisclaimerAnd: ' and ',
  onboardingIdentityVerificationStepUpLink2: 'Privacy Policy',
});
