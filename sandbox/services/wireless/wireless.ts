import { addDays, subDays } from 'date-fns';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  WIRELESS_BASE_URL,
  WIRELESS_PATHS,
  type WirelessPlan,
  type WirelessSubscription,
} from '../../../src/domain/wireless/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const PLAN: WirelessPlan = { price: { amount: 2500 }, validity: { value: 1, unit: 'month' } };
const DAYS_RUNNING = 12;

/** A line that has run for some days. */
function subscriptionOf({ clock, phone }: Customer, wirelessId: string): WirelessSubscription {
  const start = subDays(clock.now(), DAYS_RUNNING).toISOString();
  return {
    wireless_id: wirelessId,
    subscription_id: `subscription-${wirelessId}`,
    status: 'active',
    porting: null,
    phone_number: phone,
    sim_installed_at: start,
    activated_at: start,
    created_at: start,
    canceled_at: null,
    ended_at: null,
    current_period: { start, end: addDays(clock.now(), 30 - DAYS_RUNNING).toISOString() },
  };
}

export const wireless: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${WIRELESS_BASE_URL}`,
  routes: [
    get<WirelessSubscription>(
      WIRELESS_PATHS.SUBSCRIPTION,
      forOwnAccount('tamlo_wireless', 'wirelessId', ({ customer, params }) =>
        subscriptionOf(customer, params.wirelessId ?? ''),
      ),
    ),
    get<WirelessPlan>(
      WIRELESS_PATHS.PLAN,
      forOwnAccount('tamlo_wireless', 'wirelessId', () => PLAN),
    ),
  ],
};
