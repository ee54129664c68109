/*
 * Turns a transfer abroad into the steps shown to the customer, from sent to received. The first
 * step is the same for every transfer with details; the service option then decides between the
 * steps of a cash pickup and those of a deposit, which also serve any other option. Each path
 * derives its steps from the provider's status alone and ends in the shared canceled step where
 * that applies. The texts come from the string table, which the import of strings fills.
 */
import { toDateFormat } from '@/core/dates/formatDate';
import type { TimelineStep } from '@/core/layout/StepTimeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import { transactionCellDate } from '@/domain/transactions/transactionFormats';
import type { GlobalTransferDetails } from './endpoints';
import { isCashPickupGlobalTransfer } from './serviceOptions';
import './strings';

export type GlobalTransferTimelineStatus = 'PENDING' | 'COMPLETED' | 'CANCELED';
export type GlobalTransferTimelineStep = TimelineStep<GlobalTransferTimelineStatus>;
type Step = GlobalTransferTimelineStep;

const doneIf = (isDone: boolean) => (isDone ? 'COMPLETED' : 'PENDING');
const toDay = (date = '') => toDateFormat(date, 'lt_day_lt_month_sn_day_ln_year');

/** How far money sent abroad has come. */
export function makeGlobalTransferTransactionTimeline(transaction: {
  date: string;
  global_transfer_details?: GlobalTransferDetails;
}): Step[] {
  const details = transaction.global_transfer_details;
  // Without details not even the first step is shown, so the caller gets an empty list and never a
  // lone "sent".
  if (!details) return [];
  return [
    {
      title: templateTs1('globalTransferTimelineStepOneTitle'),
      body: transactionCellDate(transaction.date),
      status: 'COMPLETED',
    },
    ...(isCashPickupGlobalTransfer(details.service_option_code)
      ? makeCashPickUpTimeline(details)
      : makeBankDepositTimeLine(details)),
  ];
}

/**
 * With STARTED both steps are PENDING; with PENDING the money is ready but not picked up; with
 * COMPLETED both are done. CANCELED keeps the ready step as done and puts the canceled step in
 * place of the pickup.
 */
function makeCashPickUpTimeline(details: GlobalTransferDetails): Step[] {
  const { status, service_option_routing_name: serviceOptionRoutingName } = details;
  const ready: Step = {
    title: templateTs1('globalTransferTimelineStepTwoCashPickUpTitle'),
    body: serviceOptionRoutingName
      ? templateTs1('globalTransferTimelineStepTwoCashPickUpWithLocationBody', {
          serviceOptionRoutingName,
        })
      : templateTs1('globalTransferTimelineStepTwoCashPickUpBody'),
    status: doneIf(['PENDING', 'COMPLETED', 'CANCELED'].includes(status)),
  };
  const pickedUp: Step = {
    title: templateTs1('globalTransferTimelineStepThreeCashPickUpTitle'),
    status: doneIf(status === 'COMPLETED'),
  };
  return [ready, status === 'CANCELED' ? canceledStep(details) : pickedUp];
}

/**
 * Unlike a cash pickup, a canceled deposit drops both of its steps, so only "sent" and "canceled"
 * remain in the timeline.
 */
function makeBankDepositTimeLine(details: GlobalTransferDetails): Step[] {
  const { status } = details;
  if (status === 'CANCELED') return [canceledStep(details)];
  return [
    {
      title: templateTs1('globalTransferTimelineStepTwoBankDepositTitle'),
      body: details.service_option_routing_name,
      status: doneIf(status === 'PENDING' || status === 'COMPLETED'),
    },
    {
      title: templateTs1('globalTransferTimelineStepThreeBankDepositTitle'),
      body: arrivalText(details) || undefined,
      status: doneIf(status === 'COMPLETED'),
    },
  ];
}

/**
 * A completed transfer tells when it arrived, any other when it is expected:
 * "2020-03-05T00:00:00Z" is cut to "2020-03-05" and gives "Expected by Thursday, March 5, 2020".
 * Where the date can't be formatted, the result is empty and the caller turns it into no body at
 * all.
 */
function arrivalText({ status, status_updated_at, expected_delivery_date }: GlobalTransferDetails) {
  if (status === 'COMPLETED') {
    const arrivedOnDate = toDay(status_updated_at);
    return (
      arrivedOnDate &&
      templateTs1('globalTransferTimelineStepThreeBankDepositArrivedBody', { arrivedOnDate })
    );
  }
  // The promise is a day of the calendar, which no time zone may move.
  const expectedDate = toDay(expected_delivery_date?.slice(0, 10));
  return (
    expectedDate && templateTs1('globalTransferTimelineStepThreeBankDepositBody', { expectedDate })
  );
}

/**
 * Declared below the functions that use it, which works because they run only after the module has
 * loaded. Without a time of the last update the step has no body.
 */
const canceledStep = ({ status_updated_at }: GlobalTransferDetails): Step => ({
  title: templateTs1('globalTransferTimelineStepThreeCancelledTitle'),
  body: status_updated_at && transactionCellDate(status_updated_at),
  status: 'CANCELED',
});
