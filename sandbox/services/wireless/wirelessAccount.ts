import type {
  WirelessPayment,
  WirelessPlan,
  WirelessPorting,
  WirelessPrice,
  WirelessSubscription,
} from '@/domain/wireless/endpoints';
import { accountIdOf } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { Settling } from '../../framework/Settling.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';

export const PLAN_ID = 'pln_0UnLtdTa1k8TeXtDaTa5GpLaN2mO';

export const PLAN: WirelessPlan = {
  price: { amount: 2500 },
  validity: { value: 1, unit: 'month' },
};

const taxItem = (name: string, amount: number) => ({
  jurisdiction: 'Arkansas',
  name,
  amount: { amount },
});

export const PRICE: WirelessPrice = {
  plan: PLAN.price,
  tax_items: [
    taxItem('State sales tax', 163),
    taxItem('Emergency calls (911)', 130),
    taxItem('Universal service', 84),
  ],
  taxes: { amount: 377 },
  total: { amount: 2877 },
};

export const DAYS_PAID = 30;

export type Line = Omit<WirelessSubscription, 'porting'>;

type Account = {
  wirelessId: string;
  /** Nobody has one before the sign-up. */
  isOpen: boolean;
  porting?: WirelessPorting;
  line: Settling<Line | undefined>;
  /** The latest first. */
  payments: WirelessPayment[];
};

export const at = (time: number) => new Date(time).toISOString();

export const payment = (start: number): WirelessPayment => ({
  ...PRICE,
  payment_id: `payment-${start}`,
  payment_status: 'PAID',
  created_at: at(start),
  period_start: at(start),
  period_end: at(start + DAYS_PAID * DAY_IN_MS),
});

const daysSincePaid = (situation: Customer['situation']): number => {
  if (situation === 'things have ended') return 102;
  return situation === 'out of money' ? 38 : 12;
};

/** Whoever is enrolled already has paid three times, the last some days ago. */
export const accountOf = perCustomer((customer): Account => {
  const { clock, enrollments, phone = '', situation } = customer;
  const [enrollment] = [enrollments.peek().tamlo_wireless ?? []].flat();
  const wirelessId = accountIdOf(customer, 'tamlo_wireless');
  if (!enrollment) {
    return {
      wirelessId,
      isOpen: false,
      line: new Settling(clock, undefined),
      payments: [],
    } as Account;
  }
  const isMoving = situation === 'number transfer declined';
  const isCanceled = situation === 'things have ended';
  const daysAgo = isMoving ? [2] : [0, 30, 60].map((days) => days + daysSincePaid(situation));
  const payments = daysAgo.map((days, index) => ({
    ...payment(clock.now() - days * DAY_IN_MS),
    payment_status: index === 0 ? 'PAID' : 'SETTLED',
  }));
  const { period_start: start, period_end: end } = payments[0] ?? {};
  const since = at(clock.now() - (daysAgo.at(-1) ?? 0) * DAY_IN_MS);
  const line: Line = {
    wireless_id: wirelessId,
    subscription_id: `subscription-${wirelessId}`,
    status: isMoving ? 'pending' : isCanceled ? 'ended' : 'active',
    phone_number: isMoving ? undefined : phone,
    sim_installed_at: isMoving ? null : since,
    activated_at: isMoving ? undefined : since,
    created_at: since,
    canceled_at: isCanceled ? start : null,
    ended_at: isCanceled ? end : null,
    current_period: { start, end },
    backup_device: null,
  };
  return {
    wirelessId,
    isOpen: true,
    porting: isMoving
      ? {
          status: 'declined',
          phoneNumber: '+14795550148',
          donorProvider: 'Bluebell Mobile',
          declinedCode: 'portingPhoneNumberPortProtected',
        }
      : undefined,
    line: new Settling<Line | undefined>(clock, line),
    payments,
  };
});

export const isNumberMoving = (customer: Customer): boolean => {
  const { porting } = accountOf(customer);
  return porting !== undefined && !['canceled', 'completed'].includes(porting.status);
};

export const toSubscription = (customer: Customer, line?: Line): WirelessSubscription => {
  if (!line) throw notFound('SUBSCRIPTION_NOT_FOUND');
  return { ...line, porting: accountOf(customer).porting ?? null };
};

/** Answers for the account that the customer has, or has begun to sign up for. */
export const ofOwn =
  <Reply, Body = undefined>(answer: (call: CustomerCall<Body>) => Reply) =>
  (call: CustomerCall<Body>): Reply => {
    const { isOpen, wirelessId } = accountOf(call.customer);
    if (!isOpen || wirelessId !== call.params.wirelessId) throw notFound('ACCOUNT_NOT_FOUND');
    return answer(call);
  };
