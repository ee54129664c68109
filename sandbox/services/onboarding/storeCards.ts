import { randomUUID } from 'node:crypto';
import type { OnboardingArguments, OnboardingReply } from '@/domain/onboarding/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { adoptStoreCard, storeCardId } from '../banking/cards/cards.ts';
import { applicationOf } from './applications.ts';

const FUNDING_AMOUNT = 50;

/** Whose each linked card is, by its number. */
const ownersOf = perState(() => new Map<string, Customer>());

type Call = { state: SandboxState; customer: Customer };
type Link = OnboardingArguments<'LINK_CARD'> & { digits: string };

/** A card bought in a store joins the application; no other customer can link it then. */
export function linkStoreCard(
  { state, customer }: Call,
  { application_id, digits }: Link,
): OnboardingReply<'LINK_CARD'> {
  const { application } = applicationOf(customer, application_id);
  const card_activation = {
    funding_amount: FUNDING_AMOUNT,
    incomm_id: take({ state, customer }, digits),
  };
  application.change((current) => ({ ...current, card_activation }));
  return card_activation;
}

/** The same for whoever has the account already. */
export const linkRetailCard = (call: Call, digits: string) => ({
  card_id: storeCardId(take(call, digits)),
});

function take({ state, customer }: Call, digits: string): string {
  const owners = ownersOf(state);
  const owner = owners.get(digits);
  if (owner && owner !== customer) throw typeError(409, 'CARD_ALREADY_LINKED');
  owners.set(digits, customer);
  const incomm_id = randomUUID();
  adoptStoreCard(customer, incomm_id, digits.slice(-4));
  return incomm_id;
}
