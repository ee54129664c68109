import { templateTs1 } from '@/core/strings/templateTs1';
import type { RdcTimelineStep } from './RdcTransactionDetailsCard';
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

/** A step that every deposit has in common, under its usual title. */
export const stepOf = (
  name: keyof typeof TITLES,
  status: RdcTimelineStep['status'] = 'COMPLETED',
  body?: string,
): RdcTimelineStep => ({ title: templateTs1(TITLES[name]), status, body });

/** The way of a check that the bank still has to look at. */
export const justSubmitted = (submittedBody?: string) => [
  stepOf('submitted', 'COMPLETED', submittedBody),
  stepOf('approved', 'PENDING'),
  stepOf('available', 'PENDING'),
];
