import type { PartnerBankReply } from '@/domain/onboarding/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';

/** The bank that holds, or is to hold, the customer's checking account. */
const held = perCustomer((): { code?: 'CCB' | 'LEAD' } => ({}));

export function assignPartnerBank(customer: Customer): PartnerBankReply {
  const bank = held(customer);
  if (bank.code) throw typeError(409, 'USER_PARTNER_BANK_ALREADY_ASSIGNED');
  bank.code = Number(customer.phone?.at(-1)) % 2 === 0 ? 'CCB' : 'LEAD';
  return { partner_bank: bank.code };
}

export function readPartnerBank(customer: Customer): PartnerBankReply {
  const { code } = held(customer);
  if (!code) throw notFound('PARTNER_BANK_NOT_FOUND');
  return { partner_bank: code };
}
