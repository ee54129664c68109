import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { Settling } from '../../framework/Settling.ts';
import { Tickets } from '../../framework/Tickets.ts';

type DecisionState = 'PENDING' | 'COMPLETED' | 'DECLINED';

/** A demand that this customer's identity be verified. */
type Decision = { customer: Customer; state: Settling<DecisionState> };

const DECISION_LIFE_MS = 60 * 60 * 1000;

const decisionsOf = perState(({ clock }) => new Tickets<Decision>(clock, DECISION_LIFE_MS));

export const newDecision = (state: SandboxState, customer: Customer): string =>
  decisionsOf(state).issue({
    customer,
    state: new Settling<DecisionState>(state.clock, 'PENDING'),
  });

export function decisionOf(state: SandboxState, id: string | undefined): Decision {
  const decision = decisionsOf(state).read(id);
  if (!decision) throw notFound('DECISION_NOT_FOUND');
  return decision;
}

export function isVerified(state: SandboxState, customer: Customer, id: string | undefined) {
  const decision = decisionsOf(state).read(id);
  return decision?.customer === customer && decision.state.peek() === 'COMPLETED';
}

/** One that has expired isn't any more. */
export const isPending = (state: SandboxState, id: string) =>
  decisionsOf(state).read(id)?.state.peek() === 'PENDING';
