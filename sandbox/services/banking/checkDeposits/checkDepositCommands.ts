import { randomUUID } from 'node:crypto';
import type { CheckDepositReply } from '@/domain/banking/commands/bankingCommands';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { type Pocket, pocketsOf, requireAmount } from '../pockets/pockets.ts';
import { OUTCOME, outcomeOf } from '../transfers/outcomes.ts';
import { type Check, depositCheck } from './checkDeposits.ts';

const LARGEST_CHECK = 5000;

type Session = { token: string; accounts: Pocket[] };
type Batch = { session: Session; pocket: Pocket; amount: number; photos: Check['photos'] };

const sessionsOf = perCustomer(() => new Map<string, Session>());
const batchesOf = perCustomer(() => new Map<string, Batch>());

type Item = {
  rdc_session_token: string;
  deposit_to_account_number_index: number;
  amount: number;
  front_base64_image: string;
  back_base64_image: string;
};

function readItem(customer: Customer, item: Item): Batch {
  const session = sessionsOf(customer).get(item.rdc_session_token);
  if (!session) throw notFound('RDC_SESSION_NOT_FOUND');
  const pocket = session.accounts[item.deposit_to_account_number_index];
  if (!pocket) throw typeError(400, 'INVALID_ACCOUNT_INDEX');
  if (!item.front_base64_image || !item.back_base64_image) throw typeError(400, 'IMAGE_MISSING');
  requireAmount(item.amount);
  if (item.amount > LARGEST_CHECK) throw typeError(422, 'LIMIT_EXCEEDED');
  const { amount, front_base64_image, back_base64_image } = item;
  return { session, pocket, amount, photos: { front_base64_image, back_base64_image } };
}

function requireBatch(
  customer: Customer,
  body: { rdc_session_token: string; deposit_batch_id: string },
) {
  const batch = batchesOf(customer).get(body.deposit_batch_id);
  if (batch?.session.token !== body.rdc_session_token) throw notFound('RDC_BATCH_NOT_FOUND');
  return batch;
}

/** What the first look at the check finds. */
function verdictOn({ amount }: Batch): CheckDepositReply {
  const isRefused = outcomeOf(amount) === OUTCOME.RISK;
  return {
    processed_state: isRefused ? 'PROCESSED_REJECTED' : 'PROCESSED_OK',
    deposit_history_items: [{ current_amount: toDollars(requireAmount(amount)) }],
    receipt_number: `receipt-${randomUUID()}`,
    deposit_item: {
      risk_factors: isRefused
        ? [{ localized_description: 'This check was already deposited.' }]
        : [],
      check_number: '1042',
    },
  };
}

/** A check that passes is deposited at once; one that doesn't may be photographed again. */
function submit(customer: Customer, batchId: string, batch: Batch): CheckDepositReply {
  const verdict = verdictOn(batch);
  if (verdict.processed_state === 'PROCESSED_REJECTED') return verdict;
  batchesOf(customer).delete(batchId);
  depositCheck(customer, batch.pocket, {
    receiptNumber: verdict.receipt_number,
    cents: requireAmount(batch.amount),
    isRefusedLater: outcomeOf(batch.amount) === OUTCOME.ISSUER_DECLINE,
    photos: batch.photos,
  });
  return verdict;
}

export const checkDepositCommands = [
  bankingCommand('START_RDC_SESSION', ({ customer }) => {
    const accounts = pocketsOf(customer).filter(
      ({ type, is_default, context_user_relation }) =>
        is_default && context_user_relation === 'OWNER' && ['Spending', 'Saving'].includes(type),
    );
    const token = randomUUID();
    sessionsOf(customer).set(token, { token, accounts });
    return {
      rdc_session_token: token,
      session_info: {
        account_keys: accounts.map(({ pocket_id }, account_number_index) => ({
          tag: pocket_id,
          account_number_index,
        })),
        customizable_message: {
          message_limit_details: [
            { type: 'CalendarDaily', current: LARGEST_CHECK },
            { type: 'Monthly', current: LARGEST_CHECK * 2 },
          ],
          message_limits: { current: LARGEST_CHECK },
          message_text: 'You can deposit up to $5,000 today.',
          error_text: 'That’s more than you can deposit today.',
        },
      },
    };
  }),
  bankingCommand('CREATE_RDC_DEPOSIT_ITEM', ({ customer, body }) => {
    const deposit_batch_id = randomUUID();
    batchesOf(customer).set(deposit_batch_id, readItem(customer, body));
    return { deposit_batch_id };
  }),
  bankingCommand('UPDATE_RDC_DEPOSIT', ({ customer, body }) => {
    requireBatch(customer, body);
    const batch = readItem(customer, body);
    batchesOf(customer).set(body.deposit_batch_id, batch);
    return submit(customer, body.deposit_batch_id, batch);
  }),
  bankingCommand('CONFIRM_RDC_DEPOSIT', ({ customer, body }) => {
    const batch = requireBatch(customer, body);
    if (batch.pocket.pocket_id !== body.pocket_id) throw typeError(400, 'WRONG_POCKET');
    return submit(customer, body.deposit_batch_id, batch);
  }),
  bankingCommand('CANCEL_RDC_DEPOSIT', ({ customer, body }) => {
    requireBatch(customer, body);
    batchesOf(customer).delete(body.deposit_batch_id);
  }),
];
