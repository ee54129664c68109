import { addStrings } from '@/core/strings/stringTable';

/** What the products are called on screen. */
export const productStrings = {
  cashCapitalized: 'Cash',
  creditBuilder: 'Credit Builder',
  creditCard: 'Credit Card',
  grovaneSpend: 'Grovane Spend',
  cashRewards: 'Cash Rewards',
  loans: 'Loans',
  payLater: 'Pay Later',
  wallet: 'Wallet',
  creditScore: 'Credit Score',
  wireless: 'Wireless',
  creditInsight: 'Credit Score',
  cryptoTitle: 'Crypto',
  invest: 'Invest',
  vantuCrewlineTitle: 'Crewline',
};

addStrings(productStrings);
