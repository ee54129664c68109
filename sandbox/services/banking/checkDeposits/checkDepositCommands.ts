import { randomInt, randomUUID } from 'node:crypto';
import type { ProcessedState, RdcDepositResult } from '@/domain/checkDeposit/endpoints';
import { checkDepositMocks } from '../../../../src/platform/checkCamera/checkDepositMocks.ts';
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
type Item = { pocket: Pocket; amount: number; photos: NonNullable<Check['photos']> };
type Batch = Item & {
  session: Session;
  receiptNumber: string;
  verdict?: RdcDepositResult;
  /** Takes it out of the activity again. */
  takeBack?: () => void;
};

const sessionsOf = perCustomer(() => new Map<string, Session>());
const batchesOf = perCustomer(() => new Map<string, Batch>());

type ItemBody = {
  rdc_session_token: string;
  deposit_to_account_number_index: number;
  amount: number;
  front_base64_image: string;
  back_base64_image: string;
};

function requireSession(customer: Customer, body: { rdc_session_token: string }): Session {
  const session = sessionsOf(customer).get(body.rdc_session_token);
  if (!session) throw notFound('RDC_SESSION_NOT_FOUND');
  return session;
}

function readItem(session: Session, item: ItemBody): Item {
  const pocket = session.accounts[item.deposit_to_account_number_index];
  if (!pocket) throw typeError(400, 'INVALID_ACCOUNT_INDEX');
  const { amount, front_base64_image, back_base64_image } = item;
  if (!front_base64_image || !back_base64_image) throw typeError(400, 'IMAGE_MISSING');
  requireAmount(amount);
  if (amount > LARGEST_CHECK) throw typeError(422, 'LIMIT_EXCEEDED');
  return { pocket, amount, photos: { front_base64_image, back_base64_image } };
}

function requireBatch(
  customer: Customer,
  body: { rdc_session_token: string; deposit_batch_id: string },
) {
  const batch = batchesOf(customer).get(body.deposit_batch_id);
  if (batch?.session.token !== body.rdc_session_token) throw notFound('RDC_BATCH_NOT_FOUND');
  return batch;
}

/** What the first look at the check finds: the amount decides, and the sample photos that are bad. */
function findingsOf({ amount, photos }: Item): [ProcessedState, string[]] {
  if (outcomeOf(amount) === OUTCOME.RISK) {
    return ['PROCESSED_REJECTED', ['This check was already deposited.']];
  }
  if (photos.front_base64_image === checkDepositMocks.frontCheckRejectable) {
    return ['PROCESSED_REJECTED', ['We can’t read the amount.', 'The photo is too dark.']];
  }
  if (photos.back_base64_image === checkDepositMocks.backCheckRejectable) {
    return ['PROCESSED_NEEDS_REVIEW', ['The signature on the back is missing.']];
  }
  return ['PROCESSED_OK', []];
}

/** A check that isn't rejected shows in the activity at once. Better photos take its place there. */
function judge(customer: Customer, batch: Batch): RdcDepositResult {
  const [processed_state, findings] = findingsOf(batch);
  batch.takeBack?.();
  batch.takeBack =
    processed_state === 'PROCESSED_REJECTED'
      ? undefined
      : depositCheck(customer, batch.pocket, {
          receiptNumber: batch.receiptNumber,
          cents: requireAmount(batch.amount),
          isRefusedLater: outcomeOf(batch.amount) === OUTCOME.ISSUER_DECLINE,
          isReturnedLater: outcomeOf(batch.amount) === OUTCOME.NO_FUNDS,
          photos: batch.photos,
        });
  batch.verdict = {
    processed_state,
    deposit_history_items: [{ current_amount: toDollars(requireAmount(batch.amount)) }],
    receipt_number: batch.receiptNumber,
    deposit_item: {
      risk_factors: findings.map((localized_description) => ({ localized_description })),
      check_number: '1042',
    },
  };
  return batch.verdict;
}

export const checkDepositsMayLack = [
  'deposit_history_items',
  'deposit_item',
  'status_history',
  'risk_factors',
  'front_base64_image',
  'back_base64_image',
];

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
    const session = requireSession(customer, body);
    const deposit_batch_id = randomUUID();
    const receiptNumber = String(randomInt(10_000_000, 100_000_000));
    batchesOf(customer).set(deposit_batch_id, {
      session,
      receiptNumber,
      ...readItem(session, body),
    });
    return { deposit_batch_id };
  }),
  bankingCommand('UPDATE_RDC_DEPOSIT', ({ customer, body }) => {
    const batch = requireBatch(customer, body);
    if (batch.verdict?.processed_state === 'PROCESSED_OK') return batch.verdict;
    Object.assign(batch, readItem(batch.session, body));
    // Nobody looks at a check before it was confirmed once.
    return batch.verdict ? judge(customer, batch) : { processed_state: 'UNPROCESSED' };
  }),
  bankingCommand('CONFIRM_RDC_DEPOSIT', ({ customer, body }) => {
    const batch = requireBatch(customer, body);
    if (batch.pocket.pocket_id !== body.pocket_id) throw typeError(400, 'WRONG_POCKET');
    return batch.verdict ?? judge(customer, batch);
  }),
  bankingCommand('CANCEL_RDC_DEPOSIT', ({ customer, body }) => {
    requireBatch(customer, body).takeBack?.();
    batchesOf(customer).delete(body.deposit_batch_id);
  }),
];
