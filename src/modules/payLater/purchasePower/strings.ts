import { addStrings } from '@/core/strings/stringTable';

addStrings({
  payLaterPurchasePowerTuckUnderHeader: 'You can still spend up to ${purchasePowerAmount}',
  purchasePowerTitle: 'You can spend up to ${amount}',
  purchasePowerSubtitle: 'Buy what you need now, and pay it back over time.',
  purchasePowerShop: 'Shop at Grovane',
  purchasePowerChoose: 'Choose “Pay later” when you check out',
  purchasePowerReview: 'See your payments before you agree to anything',
  purchasePowerStart: 'Start shopping',
  purchasePowerPastPurchases: 'See past purchases',
  purchasePowerNote: 'Each purchase still needs approval.',
  purchasePowerLoadFailed: 'We couldn’t load how much you can spend',
});
