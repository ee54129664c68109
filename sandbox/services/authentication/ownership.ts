import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perCustomer, perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { Tickets } from '../../framework/Tickets.ts';
import { SentCode } from '../identity/SentCode.ts';

export type ContactKind = 'email' | 'phone';
export type Contact = { kind: ContactKind; value: string };

const PROOF_LIFE_MS = 10 * 60 * 1000;

/** By the address or number that each code went to. */
const sentCodesOf = perCustomer(() => new Map<string, SentCode>());
const proofsOf = perState(({ clock }) => new Tickets<Contact>(clock, PROOF_LIFE_MS));

const LOOKS_RIGHT: Record<ContactKind, RegExp> = {
  email: /^\S+@\S+\.\S+$/,
  phone: /^\+1\d{10}$/,
};

export function startOwnership(customer: Customer, { kind, value }: Contact) {
  if (!LOOKS_RIGHT[kind].test(value)) throw typeError(400, 'CONTACT_INVALID');
  sentCodesOf(customer).set(value, new SentCode(customer));
}

/** Turns the code that went to an address or number into a token that proves its ownership. */
export function verifyOwnership(
  state: SandboxState,
  customer: Customer,
  contact: Contact,
  otp: string,
): string {
  const code = sentCodesOf(customer).get(contact.value);
  if (!code || code.refusalOf(otp)) throw typeError(400, 'OTP_CODE_INVALID');
  return proofsOf(state).issue(contact);
}

/** What the token proves to be the customer's. It stays good until `spendProof`. */
export function provenBy(state: SandboxState, token: string, kind: ContactKind): string {
  const proof = proofsOf(state).read(token);
  if (proof?.kind !== kind) throw typeError(400, 'OWNERSHIP_TOKEN_INVALID');
  return proof.value;
}

export const spendProof = (state: SandboxState, token: string) => proofsOf(state).spend(token);
