import type { GlobalTransferSendLimits } from '@/domain/globalTransfer/endpoints';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { entriesOf } from '../banking/ledger/ledger.ts';

const ALLOWED = {
  twenty_four_hour: { days: 1, cents: 2_999_00, transfers: 3, name: '24 hours' },
  thirty_day: { days: 30, cents: 9_999_00, transfers: 15, name: '30 days' },
};
type Period = keyof typeof ALLOWED;

/** Also what was canceled counts. */
const sentAbroad = (customer: Customer) =>
  entriesOf(customer).filter(({ trn_code }) => trn_code === TRN_CODE.GLOBAL_TRANSFER);

export const hasSentBefore = (customer: Customer) => sentAbroad(customer).length > 0;

function limitOf(customer: Customer, period: Period) {
  const { days, cents, transfers, name } = ALLOWED[period];
  const since = new Date(customer.clock.now() - days * DAY_IN_MS).toISOString();
  const sent = sentAbroad(customer).filter(({ date }) => date > since);
  const sentCents = sent.reduce(
    (sum, { global_transfer_details: details }) =>
      sum + toCents(details?.send_amount?.amount?.value ?? 0),
    0,
  );
  return {
    amount_limit: {
      amount: toDollars(cents),
      remaining: toDollars(Math.max(cents - sentCents, 0)),
    },
    velocity_limit: {
      amount: transfers,
      remaining: Math.max(transfers - sent.length, 0),
      description: `You can send money abroad ${transfers} times in ${name}, and you’ve done that. Please try again later.`,
    },
  };
}

export const limitsOf = (customer: Customer): GlobalTransferSendLimits => ({
  thirty_day: limitOf(customer, 'thirty_day'),
  twenty_four_hour: limitOf(customer, 'twenty_four_hour'),
});

export function centsLeftToSend(customer: Customer): number {
  const limits = Object.values(limitsOf(customer));
  const isUsedUp = limits.some(({ velocity_limit }) => velocity_limit?.remaining === 0);
  return isUsedUp
    ? 0
    : Math.min(...limits.map(({ amount_limit }) => toCents(amount_limit?.remaining ?? 0)));
}
