import type { DebitOctStatus } from '@/domain/banking/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { book, bookPending, type Entry } from '../ledger/ledger.ts';
import { requireUsableCard, toPaymentCard } from '../outside/walletDevices.ts';
import { requireAmount, requireFunds, requirePocket } from '../pockets/pockets.ts';
import { requireWithinLimit } from '../users/limits.ts';
import { heldPushCommands, holdPush } from './heldPushes.ts';
import { OUTCOME, outcomeOf, refuseForRisk } from './outcomes.ts';

const FEE_PERCENT = 2;
const LEAST_FEE_CENTS = 25;
const feeOf = (cents: number) => Math.max(Math.round((cents * FEE_PERCENT) / 100), LEAST_FEE_CENTS);

const statusesOf = perCustomer(() => new Map<string, DebitOctStatus>());

const stepUp = (id: string) =>
  typeError(403, 'STEP_UP_REQUIRED', {
    verification_type: 'CUSTOMER_VERIFICATION_SMS',
    debit_oct_out_id: id,
  });

export const cardPushCommands = [
  bankingCommand('POCKET_TO_DEBIT_CARD_START_SEND', ({ customer, body }) => {
    const id = `debit-oct-${body.idempotency_key}`;
    const statuses = statusesOf(customer);
    // A refusal isn't remembered under its key, but one that asks for a code has begun the push.
    const status = statuses.get(id);
    if (status === 'MOVE_FUND_VERIFICATION_REQUIRED') throw stepUp(id);
    if (status === 'MOVE_FUND_COMPLETED') return { debit_oct_out_id: id };
    if (status) throw typeError(422, 'IDEMPOTENCY_KEY_REUSED');

    const pocket = requirePocket(customer, body.source_pocket_id);
    const card = requireUsableCard(customer, body.destination_wallet_id);
    const cents = requireAmount(body.amount);
    const fee = feeOf(cents);
    requireFunds(pocket, toDollars(cents + fee));
    requireWithinLimit(customer, TRN_CODE.PUSH_TO_CARD, cents);
    refuseForRisk(body.amount);
    const outcome = outcomeOf(body.amount);
    if (outcome === OUTCOME.PUSH_TIMEOUT) throw typeError(408, 'DEBIT_OCT_OUT_FINXACT_HOLD_ERROR');

    const push = {
      description: card.info.display_name ?? 'Debit card',
      category: 'Transfer',
      trn_code: TRN_CODE.PUSH_TO_CARD,
      source_type: 'DEBIT_OCT_OUT',
      wallet_device_details: toPaymentCard(card),
      debit_oct_out_details: { debit_oct_out_id: id },
      cents: -cents,
    };
    const complete = () => {
      bookFee(customer, book(customer, pocket, push), fee);
      statuses.set(id, 'MOVE_FUND_COMPLETED');
    };
    if (outcome === OUTCOME.PUSH_NEEDS_CODE) {
      const pending = bookPending(customer, pocket, { ...push, is_cancelable: true });
      statuses.set(id, 'MOVE_FUND_VERIFICATION_REQUIRED');
      holdPush(customer, id, {
        release() {
          pending.cancel();
          complete();
        },
        cancel() {
          pending.cancel();
          statuses.set(id, 'MOVE_FUND_FAILED');
        },
      });
      throw stepUp(id);
    }
    complete();
    return { debit_oct_out_id: id };
  }),
  ...heldPushCommands,
];

const bookFee = (customer: Customer, { pocketId, trn_id }: Entry, cents: number) =>
  book(customer, requirePocket(customer, pocketId), {
    description: 'Instant transfer fee',
    category: 'Fees & Charges',
    trn_code: TRN_CODE.TRANSFER_FEE,
    source_type: 'DEBIT_OCT_OUT_FEE',
    originatingId: trn_id,
    cents: -cents,
  });

export const cardPushRoutes: Route[] = [
  get<{ status: DebitOctStatus }>('/debit-oct-outs/:id/status', ({ customer, params }) => {
    const status = statusesOf(customer).get(params.id ?? '');
    if (!status) throw notFound('DEBIT_OCT_OUT_NOT_FOUND');
    return { status };
  }),
];
