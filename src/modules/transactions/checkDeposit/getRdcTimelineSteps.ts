import type {
  RdcTimelineStatus,
  RdcTimelineStep,
} from '@/components/checkDeposit/RdcDetailsTimeline';
import type { RdcStatusType } from '@/domain/banking/endpoints/checkDepositTypes';
import { transactionCellDate } from '@/domain/transactions/rules/transactionCellDate';
import { getInitialRdcTimelineSteps } from './getInitialRdcTimelineSteps';
import type { RdcProgress } from './RdcProgress';

/** Which step each status ends, and how. */
const RDC_STATUS_MAP = {
  SUBMITTED: { index: 0, updatedStatus: 'COMPLETED' },
  REVIEW_STARTED: { index: 0, updatedStatus: 'COMPLETED' },
  APPROVED: { index: 1, updatedStatus: 'COMPLETED' },
  DECLINED: { index: 1, updatedStatus: 'DECLINED' },
  TRANSACTION_COMPLETED: { index: 2, updatedStatus: 'COMPLETED' },
  CHECK_RETURNED: { index: 2, updatedStatus: 'FAILED' },
} satisfies Record<RdcStatusType, { index: number; updatedStatus: RdcTimelineStatus }>;

const isRefusal = (status: RdcTimelineStatus) => status === 'DECLINED' || status === 'FAILED';

/** The bank has booked such a check, but none of its money can be spent yet. */
function isAllHeld({ rdc, hold }: RdcProgress): boolean {
  const partial = rdc.partial_funds_availability;
  if (!partial) return Boolean(hold);
  return !partial.is_hold_expired && partial.hold_amount === rdc.approved_amount;
}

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

/** Money that is there was reviewed and approved, whether the history says so or not. */
function updateRdcTimelineMissingStatuses(steps: RdcTimelineStep[]): void {
  const { index } = RDC_STATUS_MAP.TRANSACTION_COMPLETED;
  if (steps[index]?.status !== 'COMPLETED') return;
  for (const step of steps.slice(0, index)) step.status = 'COMPLETED';
}
