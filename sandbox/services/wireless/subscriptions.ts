import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import { enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book } from '../banking/ledger/ledger.ts';
import { checkingOf, holds, requireFunds } from '../banking/pockets/pockets.ts';
import { requirePayingCard } from '../wallet/walletCards.ts';
import {
  accountOf,
  at,
  DAYS_PAID,
  isNumberMoving,
  type Line,
  PLAN_ID,
  PRICE,
  payment,
  toSubscription,
} from './wirelessAccount.ts';

/** So often a subscription is read before it is set up, and the customer's token before it says so. */
const READS_UNTIL_SET_UP = 2;

/** So long a line goes on that isn't paid for. */
const DAYS_UNTIL_CUT_OFF = 5;

const dollars = toDollars(PRICE.total.amount);

const requireChecking = (customer: Customer) => {
  const pocket = checkingOf(customer);
  if (!pocket) throw typeError(422, 'NO_SPENDING_POCKET');
  return pocket;
};

function move(customer: Customer, cents: number) {
  book(customer, requireChecking(customer), {
    description: cents < 0 ? 'Tamlo phone plan' : 'Tamlo phone plan refund',
    category: 'Mobile Phone',
    trn_code: TRN_CODE.PHONE_PLAN,
    cents,
  });
}

/** Money first: there's no plan without it. */
function payFromPocket(customer: Customer) {
  requireFunds(requireChecking(customer), dollars);
  move(customer, -PRICE.total.amount);
  accountOf(customer).payments.unshift(payment(customer.clock.now()));
}

export const update = (customer: Customer, change: Partial<Line>) =>
  accountOf(customer).line.change((line) => line && { ...line, ...change });

const periodFrom = (time: number) => ({
  start: at(time),
  end: at(time + DAYS_PAID * DAY_IN_MS),
});

/** The line as it is now, which counts as no read. */
const current = (customer: Customer) => toSubscription(customer, accountOf(customer).line.peek());

/** A customer has one plan, however often it is ordered. */
export function buyPlan(customer: Customer, planId?: string): WirelessSubscription {
  const { line, wirelessId } = accountOf(customer);
  if (planId && planId !== PLAN_ID) throw notFound('PLAN_NOT_FOUND');
  const held = line.peek();
  if (held && held.status !== 'ended') throw typeError(409, 'SUBSCRIPTION_EXISTS');
  payFromPocket(customer);
  const now = customer.clock.now();
  const created: Line = {
    wireless_id: wirelessId,
    subscription_id: `subscription-${now}`,
    status: 'initiated',
    sim_installed_at: null,
    created_at: at(now),
    canceled_at: null,
    ended_at: null,
    current_period: periodFrom(now),
    backup_device: null,
  };
  line.change(() => created);
  setUp(customer);
  planRenewal(customer);
  enroll(customer, 'tamlo_wireless', { afterReads: READS_UNTIL_SET_UP });
  return current(customer);
}

/** A line waits for the number that comes along; without one it gets a new number. */
export function setUp(customer: Customer) {
  const change: Partial<Line> = isNumberMoving(customer)
    ? { status: 'pending' }
    : {
        status: 'active',
        phone_number: `+1479555${customer.phone?.slice(-4)}`,
        activated_at: at(customer.clock.now()),
      };
  accountOf(customer).line.change(
    (line) => (line && !line.ended_at ? { ...line, ...change } : line),
    { afterReads: READS_UNTIL_SET_UP },
  );
}

/** What is paid ends one day, also for those who had their plan before anyone looked. */
export function planRenewal(customer: Customer) {
  const { end } = accountOf(customer).line.peek()?.current_period ?? {};
  if (end) plan(customer, Date.parse(end), (time) => renew(customer, time));
}

/** At the end of what is paid: the next period, from the pocket or else the backup card, or the end. */
function renew(customer: Customer, time: number, paidUntil = time) {
  const { line, payments } = accountOf(customer);
  const { status, canceled_at, ended_at, backup_device, current_period } = line.peek() ?? {};
  // A plan that was bought anew meanwhile has another date.
  if (ended_at || current_period?.end !== at(paidUntil)) return;
  if (canceled_at) {
    update(customer, { status: 'ended', ended_at: at(time) });
    return;
  }
  const pocket = checkingOf(customer);
  const canPay = pocket !== undefined && holds(pocket, dollars);
  if (!canPay && !backup_device) {
    const isCutOff = time >= paidUntil + DAYS_UNTIL_CUT_OFF * DAY_IN_MS;
    if (isCutOff && status === 'active') update(customer, { status: 'restricted' });
    plan(customer, time + DAY_IN_MS, (then) => renew(customer, then, paidUntil));
    return;
  }
  if (canPay) move(customer, -PRICE.total.amount);
  payments.unshift(payment(time));
  update(customer, {
    current_period: periodFrom(time),
    status: status === 'restricted' ? 'active' : status,
  });
  planRenewal(customer);
}

/**
 * Who never got to use the line gets the money back, and the plan ends at once, as one does that isn't paid for.
 * A number that was on its way stays with the old carrier.
 */
export function cancelPlan(customer: Customer): WirelessSubscription {
  const account = accountOf(customer);
  const subscription = current(customer);
  if (subscription.canceled_at) throw typeError(409, 'ALREADY_CANCELED');
  const now = at(customer.clock.now());
  update(customer, { canceled_at: now });
  const isBack = !subscription.sim_installed_at;
  if (isBack) {
    const [last] = account.payments;
    if (last) last.payment_status = 'REFUNDED';
    move(customer, PRICE.total.amount);
    if (account.porting?.status === 'requested') account.porting.status = 'draft';
  }
  const paidUntil = subscription.current_period?.end ?? now;
  if (isBack || paidUntil <= now) update(customer, { status: 'ended', ended_at: now });
  return current(customer);
}

/** What was paid back is paid anew. */
export function resumePlan(customer: Customer): WirelessSubscription {
  const { canceled_at, ended_at } = current(customer);
  if (!canceled_at) throw typeError(409, 'NOT_CANCELED');
  if (ended_at) {
    payFromPocket(customer);
    update(customer, {
      status: isNumberMoving(customer) ? 'pending' : 'active',
      ended_at: null,
      current_period: periodFrom(customer.clock.now()),
    });
    planRenewal(customer);
  }
  update(customer, { canceled_at: null });
  return current(customer);
}

export function setBackup(customer: Customer, cardId: string): WirelessSubscription {
  const { card_id, issuer, last_4 } = requirePayingCard(customer, cardId);
  update(customer, {
    backup_device: {
      financial_device_id: card_id,
      device_type: 'CARD',
      institution_name: issuer,
      account_number_last4: last_4,
    },
  });
  return current(customer);
}

export const installSim = (customer: Customer) =>
  update(customer, { sim_installed_at: at(customer.clock.now()) });
