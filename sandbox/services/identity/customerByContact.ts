import type { Customer } from '../../customers/Customer.ts';
import { makeStranger } from '../../customers/makeCustomers.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

/** The identity behind a phone number or e-mail; one that nobody holds gets an identity of its own. */
export function customerByContact(state: SandboxState, contact: string): Customer {
  const found = contact.includes('@')
    ? state.customers.find(({ email }) => email?.toLowerCase() === contact.toLowerCase())
    : state.customers.find(({ phone }) => phone === toApiPhone(contact));
  if (found) return found;
  const stranger = makeStranger(
    contact.includes('@') ? { email: contact.toLowerCase() } : { phone: toApiPhone(contact) },
    state.clock,
  );
  state.customers.push(stranger);
  return stranger;
}

function toApiPhone(phone: string): string {
  const digits = phone.replace(/\D/g, '');
  return digits.length === 10 ? `+1${digits}` : `+${digits}`;
}
