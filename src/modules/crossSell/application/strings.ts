import { addStrings } from '@/core/strings/stringTable';

addStrings({
  crossSellBankingAddressReviewTitle: 'Do you still live here?',
  crossSellBankingAddressReviewSubtitle: 'Your card comes by mail. Tap an address to change it.',
  crossSellBankingHomeAddressTitle: 'Where do you live?',
  crossSellBankingReviewTitle: 'Does everything look right?',
  crossSellBankingReviewSubtitle: 'You can still change it here. Nothing has been sent yet.',
});
