import type { BankingUser } from '@/core/bankingUser/endpoints';
import type { BankingUserFeatures } from '@/core/bankingUser/featureKeys';
import type { Customer } from '../../customers/Customer.ts';
import { toCents } from '../../framework/money.ts';
import { TRN_CODE } from './ledger/codes.ts';
import { book } from './ledger/ledger.ts';
import { pocketsOf } from './pockets/pockets.ts';
import { bankingUserOf } from './users/bankingUser.ts';
import { featuresOf } from './users/features.ts';

export type BankingChange = {
  /** Fields of the customer's record. */
  user?: Partial<BankingUser>;
  features?: BankingUserFeatures;
  /** A feature's code, by the feature's name; none puts it back in service. */
  codes?: Record<string, string | null>;
  /** Something bought with the debit card just now. */
  purchase?: { merchant: string; amount: number; category?: string };
};

/** What tests and developers change of an account from outside. */
export function changeBanking(
  customer: Customer,
  { user, features, codes, purchase }: BankingChange,
) {
  const record = bankingUserOf(customer);
  Object.assign(record, user);
  Object.assign(featuresOf(customer), features);
  for (const [feature, code] of Object.entries(codes ?? {})) {
    const others = record.features?.filter((entry) => entry.feature !== feature) ?? [];
    const entry = { feature, availability: { applied_codes: [code] } };
    record.features = code ? [...others, entry] : others;
  }
  const checking = pocketsOf(customer).find(({ type }) => type === 'Spending');
  if (!purchase || !checking) return;
  const { merchant, amount, category = 'Shopping' } = purchase;
  book(customer, checking, {
    description: merchant,
    category,
    trn_code: TRN_CODE.CARD_PURCHASE,
    source_type: 'PHYSICAL_CARD',
    client_display: { title: merchant, description: 'Springdale, AR' },
    cents: -toCents(amount),
  });
}
