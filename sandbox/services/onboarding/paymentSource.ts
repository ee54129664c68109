import type { SelectedPaymentDetails } from '@/domain/creditBuilder/onboarding/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { requirePaymentSource } from '../banking/loans/loanAutopay.ts';

const SOURCES = {
  BANKING_POCKET_AGGREGATE: 'Pocket',
  BANKING_DEBIT_WALLET_DEVICE_AGGREGATE: 'WalletDevice',
  BANKING_PLAID_LINKED_ACCOUNT_AGGREGATE: 'LinkedAccount',
} as const;

/** The account that is to pay for a product, which the customer must have. */
export function requireSource(customer: Customer, { type, ...id }: SelectedPaymentDetails) {
  const [payment_source_id = ''] = Object.values(id);
  return requirePaymentSource(customer, { payment_source: SOURCES[type], payment_source_id });
}
