import type {
  RdcTimelineStatus,
  RdcTimelineStep,
} from '@/components/checkDeposit/RdcTransactionDetailsCard';
import { justSubmitted, stepOf } from '@/components/checkDeposit/rdcTimelineSteps';
import { currentDate } from '@/core/dates/dateArithmetic';
import { readDate } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RdcCheckStatus, RdcStatusType } from '@/domain/transactions/endpoints';
import { toAvailabilityTime, transactionCellDate } from '@/domain/transactions/transactionFormats';
import './strings';

/** A deposit, and the hold on its money where there is one. */
export type RdcProgress = { rdc: RdcCheckStatus; hold?: RdcCheckStatus['hold'] };

/** Which step each status ends, and how. */
const RDC_STATUS_MAP = {
  SUBMITTED: { index: 0, updatedStatus: 'COMPLETED' },
  REVIEW_STARTED: { index: 0, updatedStatus: 'COMPLETED' },
  APPROVED: { index: 1, updatedStatus: 'COMPLETED' },
  DECLINED: { index: 1, updatedStatus: 'DECLINED' },
  TRANSACTION_COMPLETED: { index: 2, updatedStatus: 'COMPLETED' },
  CHECK_RETURNED: { index: 2, updatedStatus: 'FAILED' },
} satisfies Record<RdcStatusType, { index: number; updatedStatus: RdcTimelineStatus }>;

export function getRdcTimelineSteps(progress: RdcProgress): RdcTimelineStep[] {
  const steps = getInitialRdcTimelineSteps(progress);
  for (const { status, transaction_date } of progress.rdc.status_history ?? []) {
    if (!(status in RDC_STATUS_MAP)) continue;
    if (status === 'TRANSACTION_COMPLETED' && isAllHeld(progress)) continue;
    const { index, updatedStatus } = RDC_STATUS_MAP[status];
    const step = steps[index];
    // A refusal takes the place of a good step, whose earlier success mustn't tick it.
    if (!step || isRefusal(step.status) !== isRefusal(updatedStatus)) continue;
    steps[index] = { ...step, status: updatedStatus, body: transactionCellDate(transaction_date) };
  }
  updateRdcTimelineMissingStatuses(steps);
  return steps;
}

const isRefusal = (status: RdcTimelineStatus) => status === 'DECLINED' || status === 'FAILED';

/** When the bank books such a check, that doesn't free its money: the end of the hold does. */
function isAllHeld({ rdc, hold }: RdcProgress): boolean {
  const partial = rdc.partial_funds_availability;
  if (!partial) return Boolean(hold);
  return !partial.is_hold_expired && partial.hold_amount === rdc.approved_amount;
}

/** Money that is there was reviewed and approved, whether the history says so or not. */
function updateRdcTimelineMissingStatuses(steps: RdcTimelineStep[]): void {
  const { index } = RDC_STATUS_MAP.TRANSACTION_COMPLETED;
  if (steps[index]?.status !== 'COMPLETED') return;
  for (const step of steps.slice(0, index)) step.status = 'COMPLETED';
}

/** The steps that a deposit of this status goes through, before its history dates them. */
function getInitialRdcTimelineSteps({ rdc, hold }: RdcProgress): RdcTimelineStep[] {
  const { status } = rdc;
  if (status === 'DECLINED') return [stepOf('submitted'), stepOf('declined', 'DECLINED')];
  if (status === 'CHECK_RETURNED') {
    return [stepOf('submitted'), stepOf('approved'), stepOf('returned', 'FAILED')];
  }
  if (status !== 'APPROVED' && status !== 'TRANSACTION_COMPLETED') return justSubmitted();
  if (rdc.partial_funds_availability) return getInitialRdcPartialFundsTimelineSteps({ rdc, hold });
  const availability = getRdcAvailabilityTransactionCellDate(hold);
  const isFree = isHoldOver(hold);
  if (!availability && !isFree) return justSubmitted();
  return [
    stepOf('submitted'),
    stepOf('approved'),
    stepOf('available', isFree ? 'COMPLETED' : 'PENDING', availability),
  ];
}

export const getHoldEnd = (hold: RdcProgress['hold']) =>
  hold?.availability_datetime ?? hold?.end_date;

/** The record of a hold stays with the deposit when the money is free. */
export function isHoldOver(hold: RdcProgress['hold']): boolean {
  const end = getHoldEnd(hold);
  return end !== undefined && readDate(end) <= currentDate();
}

function getInitialRdcPartialFundsTimelineSteps({ rdc, hold }: RdcProgress): RdcTimelineStep[] {
  const { hold_amount, is_hold_expired } = rdc.partial_funds_availability ?? {};
  if (hold_amount == null || hold_amount === rdc.approved_amount) return justSubmitted();
  return [
    stepOf('submitted'),
    stepOf('approved'),
    stepOf('earlyFunds', 'PENDING'),
    is_hold_expired
      ? stepOf('totalFunds')
      : stepOf('totalFunds', 'PENDING', getRdcAvailabilityTransactionCellDate(hold)),
  ];
}

const getRdcAvailabilityTransactionCellDate = (hold: RdcProgress['hold']) =>
  hold?.availability_datetime
    ? templateTs1(
        'rdcTransactionCellAvailabilityDate',
        toAvailabilityTime(hold.availability_datetime),
      )
    : undefined;
