import type { RdcTimelineStep } from '@/components/checkDeposit/RdcDetailsTimeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toAvailabilityTime } from '@/domain/transactions/rules/toAvailabilityTime';
import type { RdcProgress } from './RdcProgress';
import './strings';

const TITLES = {
  submitted: 'transactionDetailsRdcCheckSubmitted',
  approved: 'transactionDetailsRdcCheckApproved',
  available: 'transactionDetailsRdcCheckFundsAvailable',
  earlyFunds: 'transactionDetailsRdcEarlyFundsAvailable',
  totalFunds: 'transactionDetailsRdcTotalFundsAvailable',
  declined: 'transactionDetailsRdcCheckDeclined',
  returned: 'transactionDetailsRdcCheckReturned',
} as const;

const step = (
  name: keyof typeof TITLES,
  status: RdcTimelineStep['status'] = 'COMPLETED',
  body?: string,
): RdcTimelineStep => ({ title: templateTs1(TITLES[name]), status, body });

const justSubmitted = () => [
  step('submitted'),
  step('approved', 'PENDING'),
  step('available', 'PENDING'),
];

const getRdcAvailabilityTransactionCellDate = (hold: RdcProgress['hold']) =>
  hold?.availability_datetime
    ? templateTs1(
        'rdcTransactionCellAvailabilityDate',
        toAvailabilityTime(hold.availability_datetime),
      )
    : undefined;

/** The steps that a deposit of this status goes through, before its history dates them. */
export function getInitialRdcTimelineSteps({ rdc, hold }: RdcProgress): RdcTimelineStep[] {
  const { status } = rdc;
  if (status === 'DECLINED') return [step('submitted'), step('declined', 'DECLINED')];
  if (status === 'CHECK_RETURNED') {
    return [step('submitted'), step('approved'), step('returned', 'FAILED')];
  }
  if (status !== 'APPROVED' && status !== 'TRANSACTION_COMPLETED') return justSubmitted();
  if (rdc.partial_funds_availability) return getInitialRdcPartialFundsTimelineSteps({ rdc, hold });
  const availability = getRdcAvailabilityTransactionCellDate(hold);
  return availability
    ? [step('submitted'), step('approved'), step('available', 'PENDING', availability)]
    : justSubmitted();
}

function getInitialRdcPartialFundsTimelineSteps({ rdc, hold }: RdcProgress): RdcTimelineStep[] {
  const { hold_amount, is_hold_expired } = rdc.partial_funds_availability ?? {};
  if (hold_amount == null || hold_amount === rdc.approved_amount) return justSubmitted();
  return [
    step('submitted'),
    step('approved'),
    step('earlyFunds', 'PENDING'),
    is_hold_expired
      ? step('totalFunds')
      : step('totalFunds', 'PENDING', getRdcAvailabilityTransactionCellDate(hold)),
  ];
}
