import type { CreditCardAutopay } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';

const keptOf = perCustomer((): { autopay?: CreditCardAutopay } => ({}));

/** How the customer has the card's bills paid; nothing for who pays by hand. */
export const autopayOf = (customer: Customer) => keptOf(customer).autopay;

export const setAutopay = (customer: Customer, autopay?: CreditCardAutopay) => {
  keptOf(customer).autopay = autopay;
};
