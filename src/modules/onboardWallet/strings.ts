import { addStrings } from '@/core/strings/stringTable';

/** What the steps and endings of all ways into the wallet share. */
addStrings({
  tamloWallet: 'Tamlo wallet',
  vantuWalletFrontDoorHeader: 'Wallet',
  tamloEcomExitSpeedBumpModalSubHeader:
    'You’ll go back to Grovane. Your wallet isn’t set up yet, and nothing was paid.',
  tamloBackToGrovaneButton: 'Back to Grovane',
  returnToGrovane: 'Return to Grovane',
  tamloCrewlineCrossSellReturnButton: 'Back to Crewline',
  walletSpendDownApplicationDeniedTitle: 'You can’t open a wallet right now',
  walletSpendDownApplicationDeniedSubtitle:
    'Your earlier account is still being closed. You can pay another way at Grovane.',
});
