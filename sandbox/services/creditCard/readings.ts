import type {
  CreditCardAccount,
  CreditCardAutopay,
  CreditCardCard,
  CreditCardTransaction,
} from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { LateReading } from '../../framework/LateReading.ts';
import { perCustomer } from '../../framework/perState.ts';
import { autopayOf } from './autopay.ts';
import { cardAccountOf, cardsOf } from './cardAccount.ts';
import { transactionsOf } from './cardTransactions.ts';

const readingsOf = perCustomer(({ clock }) => ({
  account: new LateReading<CreditCardAccount>(clock),
  cards: new LateReading<CreditCardCard[]>(clock),
  transactions: new LateReading<CreditCardTransaction[]>(clock),
  autopay: new LateReading<CreditCardAutopay | undefined>(clock),
}));

/** Each command comes by here before it changes anything: the card's bank follows a moment later. */
export function holdReadings(customer: Customer) {
  const { account, cards, transactions, autopay } = readingsOf(customer);
  account.hold(cardAccountOf(customer, ''));
  cards.hold(cardsOf(customer));
  transactions.hold(transactionsOf(customer));
  autopay.hold(autopayOf(customer));
}

export const readAccount = (customer: Customer, cc_account_id = ''): CreditCardAccount => ({
  ...readingsOf(customer).account.read(cardAccountOf(customer, '')),
  cc_account_id,
});

export const readCards = (customer: Customer) => readingsOf(customer).cards.read(cardsOf(customer));

export const readTransactions = (customer: Customer) =>
  readingsOf(customer).transactions.read(transactionsOf(customer));

export const readAutopay = (customer: Customer) =>
  readingsOf(customer).autopay.read(autopayOf(customer));
