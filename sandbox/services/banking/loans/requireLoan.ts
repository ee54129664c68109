import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { type Loan, loansOf } from './loans.ts';

export function requireLoan(customer: Customer, id: string | undefined): Loan {
  const loan = loansOf(customer).find((one) => one.id === id);
  if (!loan) throw notFound('LOAN_NOT_FOUND');
  return loan;
}
