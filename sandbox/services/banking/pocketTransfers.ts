import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { bankingCommand } from './bankingCommand.ts';
import { book } from './ledger.ts';
import { type Pocket, pocketOf } from './pockets.ts';

const TRANSFER_CODE = '019';

export function requirePocket(customer: Customer, pocketId: string): Pocket {
  const pocket = pocketOf(customer, pocketId);
  if (!pocket) throw notFound('POCKET_NOT_FOUND');
  return pocket;
}

/** The amount in cents, when it is one and the pocket can spare it. */
export function requireFunds({ balanceCents, heldCents }: Pocket, amount: number): number {
  const cents = toCents(amount);
  if (!(cents > 0)) throw typeError(400, 'INVALID_AMOUNT');
  if (cents > balanceCents - heldCents) throw typeError(422, 'INSUFFICIENT_FUNDS');
  return cents;
}

export const transferBetweenPockets = bankingCommand(
  'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
  ({ customer, body: { origin_pocket_id, destination_pocket_id, amount } }) => {
    const from = requirePocket(customer, origin_pocket_id);
    const to = requirePocket(customer, destination_pocket_id);
    if (from === to) throw typeError(400, 'SAME_POCKET');
    const cents = requireFunds(from, amount);
    const transfer = { category: 'Transfer', trn_code: TRANSFER_CODE };
    book(customer, from, { ...transfer, description: to.name, cents: -cents });
    book(customer, to, { ...transfer, description: from.name, cents });
  },
);
