import { addStrings } from '@/core/strings/stringTable';

addStrings({
  walletNotReadyHeader: 'Your wallet isn’t ready yet',
  walletNotReadySubheader:
    'You’re approved and your passcode is saved. Opening your wallet takes longer than usual.',

  tamloWebOnboardingApplicationApprovedTitle: 'Your wallet is open, ${firstName}',
  tamloWebOnboardingApplicationApprovedTitleWithoutName: 'Your wallet is open',
  tamloWebOnboardingApplicationApprovedSubtitle:
    'Get the Tamlo app and sign in with your phone number to start using it.',
});
