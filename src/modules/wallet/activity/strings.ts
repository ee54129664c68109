/*
 * Adds the texts for the wallet's payment list, payment details and cash back card to the string
 * table; modules that need them import this one for that effect.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholder stands in ordinary quotes, so JavaScript leaves it alone and templateTs1 fills
// it in: an amount of "$0.50" gives "$0.50 cash back".
addStrings({
  tamloWalletCashBackLabel: '${amount} cash back',

  walletActivityTitle: 'Activity',
  walletActivityEmptyTitle: 'No payments yet',
  walletActivityEmptyText: 'What you pay with your wallet shows up here.',
  walletActivityMore: 'Show more payments',
  walletActivityMoreFailed: 'We couldn’t load more payments. Try again',
  walletActivityLoadFailed: 'We couldn’t load your payments',
  walletPaymentLoadFailed: 'We couldn’t load this payment',
  tamloWalletActivityTransactionCellFallbackMerchant: 'Payment',

  tamloWalletTransactionTypeTitle: 'Type',
  tamloWalletTransactionDateTitle: 'Date',
  tamloWalletTransactionOrderIdTitle: 'Order number',

  tamloWalletCashBackCellLeftPrimaryLabel: 'Cash back',
  tamloWalletCashBackCellLeftSecondaryLabel: 'From this payment',
  tamloWalletCashBackCellLeftTertiaryLabel: 'In your savings',
  tamloWalletCashBackNoteText: 'Earn cash back with a debit card too:',
  tamloWalletCashBackNoteLink: 'open a checking account',
});
