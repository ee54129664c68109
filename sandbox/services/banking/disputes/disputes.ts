import type {
  DisputableTransactionsReply,
  Dispute,
  DisputeEventType,
  DisputeStatusReply,
  DisputeTimelineReply,
} from '@/domain/disputes/endpoints';
import { canBeDisputed } from '../../../../src/domain/disputes/canBeDisputed.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { pageOf } from '../../../framework/pageOf.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { takeBackRewards } from '../../offers/cashBack.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { book, type Entry, entriesOf, replaceEntry } from '../ledger/ledger.ts';
import { toRow } from '../ledger/toRow.ts';
import { requirePocket } from '../pockets/pockets.ts';

const DAYS_UNTIL = { review: 1, credit: 10, decision: 45 };
const CREDIT = { category: 'Transfer', trn_code: '240' };
const REVERSAL = { category: 'Transfer', trn_code: '241' };

type DisputeFile = { pocketId: string; dispute: Dispute; timeline: DisputeTimelineReply };

export const disputeFilesOf = perCustomer((): DisputeFile[] => []);

export const disputableEntriesOf = (customer: Customer, pocketId: string) =>
  entriesOf(customer).filter((entry) => entry.pocketId === pocketId && canBeDisputed(entry));

export const processorTokenOf = ({ trn_id }: Entry) => `processor-${trn_id}`;

type Opening = { claimId: string; needsDocuments: boolean; isLostLater: boolean };

/** A dispute is reviewed, credited for the time being and decided, all by the clock. */
export function openDispute(customer: Customer, entry: Entry, opening: Opening) {
  const { pocketId, trn_id, amount, refundedCents = 0, description } = entry;
  const cents = toCents(amount) - refundedCents;
  // What the shop has given back already can't be won once more.
  const isLostLater = opening.isLostLater || cents === 0;
  const now = customer.clock.now();
  const timeOf = (step: keyof typeof DAYS_UNTIL) => now + DAYS_UNTIL[step] * DAY_IN_MS;
  const dispute: Dispute = {
    claim_id: opening.claimId,
    trn_id,
    amount,
    status: opening.needsDocuments ? 'DOCUMENTS_NEEDED' : 'SUBMITTED',
  };
  const timeline: DisputeTimelineReply = {
    events: [],
    decision_expected_by: new Date(timeOf('decision')).toISOString(),
  };
  const note = (type: DisputeEventType, at: number) =>
    timeline.events.push({ type, date: new Date(at).toISOString() });
  const move = (kind: typeof CREDIT, title: string, cents: number, at: number) =>
    book(customer, requirePocket(customer, pocketId), {
      ...kind,
      description: title,
      client_display: { title, description },
      originatingId: trn_id,
      date: new Date(at).toISOString(),
      cents,
    });

  disputeFilesOf(customer).unshift({ pocketId, dispute, timeline });
  replaceEntry(customer, entry, [{ ...entry, is_disputed: true }]);
  note('SUBMITTED', now);
  plan(customer, timeOf('review'), (at) => {
    dispute.status = 'UNDER_REVIEW';
    note('REVIEW_STARTED', at);
  });
  plan(customer, timeOf('credit'), (at) => {
    if (cents === 0) return;
    dispute.provisional_credit_amount = toDollars(cents);
    move(CREDIT, 'Dispute credit', cents, at);
    note('PROVISIONAL_CREDIT_ISSUED', at);
  });
  plan(customer, timeOf('decision'), (at) => {
    dispute.status = isLostLater ? 'LOST' : 'WON';
    dispute.provisional_credit_amount = undefined;
    timeline.decision_expected_by = undefined;
    if (isLostLater && cents > 0) {
      move(REVERSAL, 'Dispute credit reversed', -cents, at);
      note('PROVISIONAL_CREDIT_REVERSED', at);
    }
    if (!isLostLater) takeBackRewards(customer, trn_id, cents);
    note(dispute.status, at);
  });
}

export const disputeRoutes: Route[] = [
  get<DisputableTransactionsReply>('/disputes/transactions', ({ customer, query }) => {
    const { pocket_id } = requirePocket(customer, query.pocket_id ?? '');
    const { items, paging } = pageOf(disputableEntriesOf(customer, pocket_id), query);
    return {
      transactions: items.map((entry) => ({
        ...toRow(entry),
        marqetaToken: processorTokenOf(entry),
      })),
      next: paging.next,
    };
  }),
  get<DisputeStatusReply>('/dispute/status', ({ customer, query }) => {
    const { user_Id, pocket_Id = '', trn_Id } = query;
    if (user_Id !== customer.userId) throw typeError(403, 'FORBIDDEN');
    requirePocket(customer, pocket_Id);
    const disputes = disputeFilesOf(customer)
      .filter(({ pocketId }) => pocketId === pocket_Id)
      .map(({ dispute }) => dispute)
      .filter(({ trn_id }) => !trn_Id || trn_id === trn_Id);
    return { disputes };
  }),
  get<DisputeTimelineReply>('/disputes/timeline/:trnId', ({ customer, params }) => {
    const file = disputeFilesOf(customer).find(({ dispute }) => dispute.trn_id === params.trnId);
    if (!file) throw notFound('DISPUTE_NOT_FOUND');
    return file.timeline;
  }),
];
