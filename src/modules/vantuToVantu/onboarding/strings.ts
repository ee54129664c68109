import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuToVantuExitDialogTitle: 'Do you want to leave?',
  vantuToVantuExitDialogSubTitle: 'You can finish setting up later.',
  vantuToVantuExitDialogTransferSubTitle: 'What you entered here won’t be saved.',
  vantuToVantuLandingHeader: 'Send money to friends and family',
  vantuToVantuLandingSubheader: 'Split a bill, or help someone out.',
  vantuToVantuLandingBulletFast: 'Instant for people on Tamlo',
  vantuToVantuLandingBulletFind: 'Pay by username, phone or QR code',
  vantuToVantuLandingBulletFree: 'No fees to send or receive',
  vantuToVantuLandingDisclaimer:
    'Other Tamlo customers will be able to find you by your username or phone number. Only send money to people you know and trust.',
  vantuToVantuLandingButton: 'Get started',
  vantuToVantuLandingWithoutContactsButton: 'Continue without contacts',
  vantuToVantuLandingFailed: 'We couldn’t load your account. Please try again in a moment.',
  vantuToVantuLandingUnavailable:
    'Sending money to people isn’t available to you right now. If your account is overdrawn, add money first.',
  vantuToVantuOnboardingFailedHeader: 'We couldn’t finish setting up',
  vantuToVantuOnboardingFailedSubHeader: 'Please try again in a moment.',
});
