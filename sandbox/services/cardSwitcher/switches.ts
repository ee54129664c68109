import { randomUUID } from 'node:crypto';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perCustomer, perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { earnBonus } from '../points/bonuses.ts';

type Card = 'debit' | 'credit';

/** Who is at the merchants' page, and with which card. */
const sessionsOf = perState(() => new Map<string, { customer: Customer; card: Card }>());
const switchedCardsOf = perCustomer(() => new Set<Card>());

export function openSession(state: SandboxState, customer: Customer, card: Card): string {
  const id = `card-switching-${randomUUID()}`;
  sessionsOf(state).set(id, { customer, card });
  return id;
}

/** A merchant has taken the card over, and tells so by itself. */
export function switchPayment(state: SandboxState, sessionId: string) {
  const session = sessionsOf(state).get(sessionId);
  if (!session) throw notFound('SESSION_NOT_FOUND');
  switchedCardsOf(session.customer).add(session.card);
  earnBonus(session.customer, 'switchedPayment');
}

export const hasSwitchedTo = (customer: Customer, card: Card) =>
  switchedCardsOf(customer).has(card);
