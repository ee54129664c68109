import { addStrings } from '@/core/strings/stringTable';

addStrings({
  walletFTUXIntroTitle: 'Pay with a scan',
  walletFTUXIntroSubtitle: 'Hold your phone to the code on a Grovane register. That’s it.',
});
