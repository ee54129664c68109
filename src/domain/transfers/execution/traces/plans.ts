import { isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { dollarsToPennies } from '@/core/format/currency';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingApi } from '@/domain/banking/bankingApi';
import type { TransferFrequency } from '@/domain/banking/endpoints';
import type { PaymentKind } from './PaymentKind';

type Plan = {
  sourceId: string;
  destinationId: string;
  frequency: TransferFrequency;
  /** Milliseconds since the epoch. */
  startsAt: number;
};

/** Transfers that repeat, as they are listed before the first is made. */
export const amongPlans: PaymentKind<Plan> = {
  toldAt: 'accounts',
  touches: [],
  async read({ dispatch, getState }, trail, options) {
    const { initiate } = bankingApi.endpoints.getBankingRecurringTransfers;
    const plans = await dispatch(initiate({ userId: selectUserId(getState()) }, options)).unwrap();
    return plans
      .filter(
        (plan) =>
          plan.source_id === trail.sourceId &&
          plan.destination_id === trail.destinationId &&
          plan.frequency === trail.frequency &&
          isSameYearMonthDay(toDateInLocalTimezone(plan.first_transfer_date), trail.startsAt) &&
          dollarsToPennies(plan.amount) === trail.cents,
      )
      .map(({ id }) => ({
        id,
        // Plans don't tell since when they are there, but hardly anybody wants the same plan twice.
        madeAt: Number.POSITIVE_INFINITY,
      }));
  },
};
