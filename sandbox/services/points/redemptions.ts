import { addMonths, startOfMonth } from 'date-fns';
import type {
  AutoRedemption,
  CreditCardRedemption,
  PocketRedemption,
  RedemptionOptions,
} from '@/domain/points/endpoints';
import { LIFETIME_REWARD_TRN_CODES } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { plan } from '../banking/calendar.ts';
import { book } from '../banking/ledger/ledger.ts';
import { holdsChecking, pocketOf, requireOwnPocket } from '../banking/pockets/pockets.ts';
import { addStatementCredit } from '../creditCard/cardPayments.ts';
import { summaryOf, takeOut } from './ledger.ts';

const MIN_POINTS = 25;

const settingOf = perCustomer((): { automatic: AutoRedemption; isPlanned: boolean } => ({
  automatic: { is_enabled: false },
  isPlanned: false,
}));

const cardAccountsOf = ({ enrollments }: Customer) =>
  [enrollments.peek().vantu_credit_card ?? []].flat();

export const optionsOf = (customer: Customer): RedemptionOptions => ({
  can_redeem_to_pocket: holdsChecking(customer),
  can_redeem_to_credit_card: cardAccountsOf(customer).length > 0,
  min_points: MIN_POINTS,
  auto_redemption: settingOf(customer).automatic,
});

function requirePoints(customer: Customer, points: number) {
  if (!Number.isInteger(points)) throw typeError(400, 'INVALID_POINTS');
  if (points < MIN_POINTS) throw typeError(422, 'POINTS_BELOW_MINIMUM');
  if (points > (summaryOf(customer).available_balance ?? 0)) {
    throw typeError(422, 'INSUFFICIENT_POINTS');
  }
}

/** A point is worth a cent. */
export function redeemToPocket(customer: Customer, { points, pocket_id }: PocketRedemption) {
  const pocket = requireOwnPocket(customer, pocket_id);
  requirePoints(customer, points);
  takeOut(customer, points, pocket.name);
  book(customer, pocket, {
    description: 'Redeemed points',
    category: 'Rewards',
    trn_code: LIFETIME_REWARD_TRN_CODES.REWARDS_REDEMPTION,
    source_type: 'REWARDS_REDEMPTION',
    cents: points,
  });
}

export function redeemToCreditCard(
  customer: Customer,
  { points, account_id }: CreditCardRedemption,
) {
  if (!cardAccountsOf(customer).some(({ id }) => id === account_id)) {
    throw notFound('ACCOUNT_NOT_FOUND');
  }
  requirePoints(customer, points);
  takeOut(customer, points, 'Credit card');
  addStatementCredit(customer, points, 'Redeemed points');
}

export function setAutoRedemption(customer: Customer, automatic: AutoRedemption) {
  if (automatic.is_enabled) requireOwnPocket(customer, automatic.pocket_id ?? '');
  const setting = settingOf(customer);
  setting.automatic = automatic;
  if (!setting.isPlanned) planNext(customer, customer.clock.now());
  setting.isPlanned = true;
}

/** On the first of each month, if the customer still wants it then. */
const planNext = (customer: Customer, from: number) =>
  plan(customer, startOfMonth(addMonths(from, 1)).getTime(), (at) => {
    planNext(customer, at);
    const { is_enabled, pocket_id = '' } = settingOf(customer).automatic;
    const points = Math.floor(summaryOf(customer).available_balance ?? 0);
    if (!is_enabled || points < MIN_POINTS || !pocketOf(customer, pocket_id)) return;
    redeemToPocket(customer, { points, pocket_id, idempotency_key: '' });
  });
