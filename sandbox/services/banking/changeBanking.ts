import type { BankingUser } from '@/core/bankingUser/endpoints';
import type { BankingUserFeatures } from '@/core/bankingUser/featureKeys';
import type { Customer } from '../../customers/Customer.ts';
import { bookInChecking } from './ledger/bookInChecking.ts';
import { buyWithCard, type CardPurchase } from './ledger/cardPurchases.ts';
import type { Booking } from './ledger/ledger.ts';
import { bankingUserOf } from './users/bankingUser.ts';
import { featuresOf } from './users/features.ts';

export type BankingChange = {
  /** Fields of the customer's record. */
  user?: Partial<BankingUser>;
  features?: BankingUserFeatures;
  /** A feature's code, by the feature's name; none puts it back in service. */
  codes?: Record<string, string | null>;
  /** Something bought with the debit card just now. */
  purchase?: CardPurchase;
  /** Rows of any kind, booked one after the other. */
  bookings?: Booking[];
};

/** What tests and developers change of an account from outside. */
export function changeBanking(
  customer: Customer,
  { user, features, codes, purchase, bookings }: BankingChange,
) {
  const record = bankingUserOf(customer);
  Object.assign(record, user);
  Object.assign(featuresOf(customer), features);
  for (const [feature, code] of Object.entries(codes ?? {})) {
    const others = record.features?.filter((entry) => entry.feature !== feature) ?? [];
    const entry = { feature, availability: { applied_codes: [code] } };
    record.features = code ? [...others, entry] : others;
  }
  if (purchase) buyWithCard(customer, purchase);
  for (const booking of bookings ?? []) bookInChecking(customer, booking);
}
