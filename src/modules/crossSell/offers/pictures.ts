/** What heads a page that tells of the checking account. */
export const PICTURES = {
  autosave: require('../../../../assets/images/crossSell/autosave.webp'),
  cashBack: require('../../../../assets/images/crossSell/cashBack.webp'),
  cashCoins: require('../../../../assets/images/crossSell/cashCoins.webp'),
  checkingAccount: require('../../../../assets/images/crossSell/checkingAccount.webp'),
  creditBuilder: require('../../../../assets/images/creditBuilder/creditBuilder.png'),
  creditScore: require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreWelcome.webp'),
  gas: require('../../../../assets/images/crossSell/gas.webp'),
  leafCard: require('../../../../assets/images/crossSell/leafCard.webp'),
  overdraft: require('../../../../assets/images/crossSell/overdraft.webp'),
  taxRefund: require('../../../../assets/images/crossSell/taxRefund.webp'),
};

export type OfferPicture = keyof typeof PICTURES;
