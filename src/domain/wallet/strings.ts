import { addStrings } from '@/core/strings/stringTable';

/** What the pictures of the wallet's cards say. */
addStrings({
  vantuDebitCardHeader: 'Tamlo debit card',
  walletCardNumberText: '•••• ${last4}',
  tamloCardFrozenTagText: 'Frozen',
  tamloCardPendingTagText: 'Being set up',
});
