import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { toCurrencyFormat } from '@/core/format/currency';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  Dispute,
  DisputeEventType,
  DisputeStatus,
  DisputeTimelineReply,
} from '@/domain/disputes/endpoints';
import { toTransactionDetailsDateNoTime } from '@/domain/transactions/transactionFormats';
import './strings';

const STATUS_KEYS = {
  SUBMITTED: ['disputeStatusSubmitted', 'disputeStatusSubmittedText'],
  DOCUMENTS_NEEDED: ['disputeStatusDocumentsNeeded', 'disputeStatusDocumentsNeededText'],
  UNDER_REVIEW: ['disputeStatusUnderReview', 'disputeStatusUnderReviewText'],
  WON: ['disputeStatusWon', 'disputeStatusWonText'],
  LOST: ['disputeStatusLost', 'disputeStatusLostText'],
} as const satisfies Record<DisputeStatus, unknown>;

/** A status that this version of the app doesn't know promises nothing. */
export function describeStatus({ status, amount }: Dispute) {
  const [title, text] = STATUS_KEYS[status] ?? STATUS_KEYS.UNDER_REVIEW;
  const variables = { amount: toCurrencyFormat(amount), phone: config.CUSTOMER_SUPPORT_PHONE };
  return { title: templateTs1(title), text: templateTs1(text, variables) };
}

const EVENTS = {
  SUBMITTED: ['disputeEventSubmitted', 'GenericCheck'],
  REVIEW_STARTED: ['disputeEventReviewStarted', 'GenericCheck'],
  PROVISIONAL_CREDIT_ISSUED: ['disputeEventCreditIssued', 'GenericCheck'],
  PROVISIONAL_CREDIT_REVERSED: ['disputeEventCreditReversed', 'GenericClose'],
  WON: ['disputeEventWon', 'GenericCheck'],
  LOST: ['disputeEventLost', 'GenericClose'],
} as const satisfies Record<DisputeEventType, unknown>;

/** What has happened, then the decision that is still ahead. */
export function describeTimeline({ events, decision_expected_by }: DisputeTimelineReply) {
  const steps = events
    .filter(({ type }) => type in EVENTS)
    .map(({ type, date }): TimelineItem => {
      const [header, icon] = EVENTS[type];
      return { header: templateTs1(header), subheader: toTransactionDetailsDateNoTime(date), icon };
    });
  if (!decision_expected_by) return steps;
  const decision: TimelineItem = {
    header: templateTs1('disputeEventDecision'),
    subheader: templateTs1('disputeEventDecisionDate', {
      date: toTransactionDetailsDateNoTime(decision_expected_by),
    }),
    isPending: true,
  };
  return [...steps, decision];
}
