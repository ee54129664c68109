import type { DisputableTransactionsReply } from '../../../../src/domain/transactions/disputes/DisputableTransaction';
import type {
  DisputeStatusReply,
  DisputeTimelineReply,
} from '../../../../src/domain/transactions/disputes/endpoints';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { pageOf } from '../../../framework/pageOf.ts';
import { get, type Route } from '../../../framework/route.ts';
import { toRow } from '../ledger/transactions.ts';
import { requirePocket } from '../pockets/pockets.ts';
import { disputableEntriesOf, disputeFilesOf, processorTokenOf } from './disputes.ts';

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
