import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { canBeDisputed } from './canBeDisputed';

test.each([
  [{}, true],
  [{ source_type: 'VIRTUAL_CARD' }, true],
  [{ source_type: 'POCKET_TRANSFER' }, false],
  [{ type: 'PendingTransaction' }, false],
  [{ is_debit: false }, false],
  [{ is_disputed: true }, false],
])('a card’s charge with %j can be disputed: %s', (change, expected) => {
  const charge = { source_type: 'PHYSICAL_CARD', type: 'PostedTransaction', is_debit: true };
  expect(canBeDisputed({ ...charge, ...change } as BankingTransactionDetails)).toBe(expected);
});
