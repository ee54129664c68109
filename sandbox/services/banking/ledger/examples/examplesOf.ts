import { addHours, startOfDay, subDays } from 'date-fns';
import type { Customer } from '../../../../customers/Customer.ts';
import { pastDepositsOf } from '../../checkDeposits/pastDeposits.ts';
import type { Pocket } from '../../pockets/pockets.ts';
import type { Booking } from '../ledger.ts';
import { billsAndOrders } from './billsAndOrders.ts';
import { cryptoOrders } from './cryptoOrders.ts';
import { earnedPoints } from './earnedPoints.ts';
import { feesAndCover } from './feesAndCover.ts';
import { lastPurchases } from './lastPurchases.ts';
import { mailedCheck } from './mailedCheck.ts';
import { paymentsOfPeople } from './paymentsOfPeople.ts';
import { transfersAbroad, transfersToOneName } from './transfersAbroad.ts';

/** Something that happened once, told with the time at which it did. */
export type Example = (daysAgo: (days: number, hour?: number) => string) => Booking[];

const EXAMPLES = [paymentsOfPeople, feesAndCover, billsAndOrders, mailedCheck, transfersAbroad];

/** The customer who has everything has also done everything once; the balance already counts it. */
export function examplesOf(customer: Customer, pocket: Pocket): Booking[] {
  if (pocket.type !== 'Spending') return [];
  const daysAgo = (days: number, hour = 12) =>
    addHours(startOfDay(subDays(customer.clock.now(), days)), hour).toISOString();
  if (customer.situation === 'collects points') return earnedPoints(daysAgo);
  if (customer.situation === 'trades crypto') return cryptoOrders(daysAgo);
  if (customer.situation === 'two of each') return transfersToOneName(daysAgo);
  const deposits = pastDepositsOf(customer).map(({ booking }) => booking);
  if (customer.situation === 'out of money') return [...lastPurchases(daysAgo), ...deposits];
  if (customer.situation !== 'everything') return [];
  return [...EXAMPLES.flatMap((example) => example(daysAgo)), ...deposits];
}
