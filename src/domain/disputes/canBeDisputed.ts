import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';

const CARDS = ['PHYSICAL_CARD', 'VIRTUAL_CARD'];

/** A card's charge, once: while it is pending its amount may still change, or it may drop away. */
export const canBeDisputed = (transaction: BankingTransactionDetails): boolean =>
  CARDS.includes(transaction.source_type ?? '') &&
  transaction.is_debit &&
  transaction.type === 'PostedTransaction' &&
  !transaction.is_disputed;
