import type { CryptoOrder } from '@/domain/crypto/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { entriesOf } from '../banking/ledger/ledger.ts';

/** Those that the customer's banking activity tells of. */
export const pastOrdersOf = (customer: Customer): CryptoOrder[] =>
  entriesOf(customer).flatMap(({ crypto_order }) => crypto_order ?? []);
