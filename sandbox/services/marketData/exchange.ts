import { TZDate } from '@date-fns/tz';
import { addHours } from 'date-fns';
import type { MarketDataPrice } from '@/domain/marketData/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';

const OPENS_AT = 9.5;
const CLOSES_AT = 16;

/** For tests and developers, who can't wait for a weekday. */
export const exchangeOf = perCustomer((): { isOpen?: boolean } => ({}));

/** Stocks trade on weekdays, without regard to holidays. */
function isOpenAt(time: number): boolean {
  const date = new TZDate(time, 'America/New_York');
  const hour = date.getHours() + date.getMinutes() / 60;
  const isWeekday = date.getDay() >= 1 && date.getDay() <= 5;
  return isWeekday && hour >= OPENS_AT && hour < CLOSES_AT;
}

export const isExchangeOpen = (customer: Customer): boolean =>
  exchangeOf(customer).isOpen ?? isOpenAt(customer.clock.now());

/** By the hours of the exchange, whatever was said of today. */
export function nextOpening({ clock }: Customer): number {
  let time = clock.now();
  while (isOpenAt(time)) time = addHours(time, 1).getTime();
  while (!isOpenAt(time)) time = addHours(time, 1).getTime();
  return time;
}

export function exchangeNow(customer: Customer): MarketDataPrice['exchange'] {
  const is_open = isExchangeOpen(customer);
  return is_open
    ? { is_open }
    : { is_open, opens_at: new Date(nextOpening(customer)).toISOString() };
}
