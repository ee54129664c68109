import { addStrings } from '@/core/strings/stringTable';

/** What the steps and endings of all ways into the wallet share. */
addStrings({
  tamloWallet: 'Tamlo wallet',
  vantuWalletFrontDoorHeader: 'Wallet',
  returnToGrovane: 'Return to Grovane',
  returnToVantuCrewline: 'Return to Crewline',
  tamloCrewlineCrossSellReturnButton: 'Back to Crewline',
  walletSpendDownApplicationDeniedTitle: 'You can’t open a wallet right now',
  walletSpendDownApplicationDeniedSubtitle:
    'Your earlier account is still being closed. You weren’t charged.',
});
