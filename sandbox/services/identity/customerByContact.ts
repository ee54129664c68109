import { makeStranger } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

const hasAccount = ({ userId }: Customer) => userId !== undefined;

/** The identity behind a phone number or e-mail; one that nobody holds gets an identity of its own. */
export function customerByContact(state: SandboxState, contact: string): Customer {
  const isHolder = contact.includes('@')
    ? ({ email }: Customer) => isSame(email, contact)
    : ({ phone }: Customer) => phone === toApiPhone(contact);
  const holders = state.customers.filter(isHolder);
  const found = holders.find(hasAccount) ?? holders[0];
  if (found) return found;

  const stranger = makeStranger(
    contact.includes('@') ? { email: contact.toLowerCase() } : { phone: toApiPhone(contact) },
    state.clock,
  );
  state.customers.push(stranger);
  return stranger;
}

/** The address that somebody gave while signing up becomes the account's, unless another one has it. */
export function adoptEmail(state: SandboxState, customer: Customer) {
  const { email } = customer.profile;
  const isOpen = Object.keys(customer.enrollments.peek()).length > 0;
  if (customer.email || !email || !isOpen) return;
  const isTaken = state.customers.some((other) => hasAccount(other) && isSame(other.email, email));
  if (!isTaken) customer.email = email.toLowerCase();
}

const isSame = (one: string | undefined, other: string) =>
  one?.toLowerCase() === other.toLowerCase();

function toApiPhone(phone: string): string {
  const digits = phone.replace(/\D/g, '');
  return digits.length === 10 ? `+1${digits}` : `+${digits}`;
}
