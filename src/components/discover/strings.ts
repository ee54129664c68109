/*
 * Adds the eyebrow texts for discover to the shared string table as soon as the module is loaded.
 * It exports nothing, so it's imported for that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  discoverEyebrowTamlo: 'Tamlo',
  discoverEyebrowCash: 'Cash',
  discoverEyebrowCashPlus: 'Cash plus',
  discoverEyebrowRewards: 'Rewards',
  discoverEyebrowWallet: 'Wallet',
  discoverEyebrowCreditScore: 'Credit Score',
  discoverEyebrowCreditBuilder: 'Credit Builder',
  discoverEyebrowCreditCard: 'Credit Card',
  discoverEyebrowCashRewardsCard: 'Cash Rewards Card',
  discoverEyebrowLoans: 'Loans',
  discoverEyebrowPayLater: 'Pay Later',
  discoverEyebrowWireless: 'Wireless',
});
