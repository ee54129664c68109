import { randomUUID } from 'node:crypto';
import type { OnboardingArguments, OnboardingReply } from '@/domain/onboarding/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { adoptStoreCard, storeCardId } from '../banking/cards/cards.ts';
import { payIntoNewAccount } from '../banking/payIntoNewAccount.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { applicationOf } from './applications.ts';

const FUNDING_AMOUNT = 50;

/** Each linked card, by its number. */
const linkedOf = perState(() => new Map<string, { owner: Customer; incomm_id: string }>());

type Call = { state: SandboxState; customer: Customer };
type Link = OnboardingArguments<'LINK_CARD'> & { digits: string };

/** A card bought in a store joins the application; no other customer can link it then. */
export function linkStoreCard(
  call: Call,
  { application_id, digits }: Link,
): OnboardingReply<'LINK_CARD'> {
  const { application } = applicationOf(call.customer, application_id);
  const card_activation = { funding_amount: FUNDING_AMOUNT, incomm_id: take(call, digits) };
  application.change((current) => ({ ...current, card_activation }));
  return card_activation;
}

/** The same for whoever has the account already. */
export function linkRetailCard(call: Call, digits: string) {
  if (!checkingOf(call.customer)) throw notFound('POCKET_NOT_FOUND');
  return { card_id: storeCardId(take(call, digits)) };
}

/** However often it is linked, it is one card, and its money moves to the account once. */
function take({ state, customer }: Call, digits: string): string {
  const linked = linkedOf(state).get(digits);
  if (linked && linked.owner !== customer) throw typeError(409, 'CARD_ALREADY_LINKED');
  if (linked) return linked.incomm_id;
  const incomm_id = randomUUID();
  linkedOf(state).set(digits, { owner: customer, incomm_id });
  adoptStoreCard(customer, incomm_id, digits.slice(-4));
  payIntoNewAccount(customer, 'Card from a store', toCents(FUNDING_AMOUNT));
  return incomm_id;
}
