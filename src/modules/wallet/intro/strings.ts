import { addStrings } from '@/core/strings/stringTable';

addStrings({
  walletFTUXIntroTitle: 'Pay with a scan',
  walletFTUXIntroSubtitle: 'Point your phone at the code on a Grovane register. That’s it.',
});
