import { tz } from '@date-fns/tz';
import { formatISO } from 'date-fns';
import type { ActivityReply } from '@/domain/banking/cashFlowHistory';
import type { Customer } from '../../../customers/Customer.ts';
import { BANK_ZONE } from '../../../framework/bankTime.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { get, type Route } from '../../../framework/route.ts';
import { type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { entriesOf, hasMoved } from './ledger.ts';

/** One entry for each day on which money came or went, the latest first, by the clock of who looks. */
function cashFlowOf(customer: Customer, pockets: Pocket[], timeZone = BANK_ZONE): ActivityReply {
  const ids = pockets.map(({ pocket_id }) => pocket_id);
  const posted = entriesOf(customer).filter(
    (entry) => ids.includes(entry.pocketId) && hasMoved(entry),
  );
  const days = Map.groupBy(posted, ({ date }) =>
    formatISO(date, { representation: 'date', in: tz(timeZone) }),
  );
  const sum = (entries: typeof posted, isDebit: boolean) =>
    toDollars(
      entries
        .filter(({ is_debit }) => is_debit === isDebit)
        .reduce((cents, { amount }) => cents + toCents(amount), 0),
    );
  return {
    balance: toDollars(pockets.reduce((cents, { balanceCents }) => cents + balanceCents, 0)),
    activity: [...days]
      .map(([date, entries]) => ({
        // The bank writes a day as its midnight in UTC.
        date: `${date}T00:00:00.000Z`,
        balance_inflow: sum(entries, false),
        balance_outflow: sum(entries, true),
      }))
      .sort((one, other) => other.date.localeCompare(one.date)),
  };
}

const SAVINGS = ['Saving', 'PayAutosave', 'OrrinSave'];

export const cashFlowRoutes: Route[] = [
  get<ActivityReply>('/cash-flow/by-type', ({ customer, query: { acctType, userTimeZone } }) => {
    const isSaving = acctType === 'Saving';
    return cashFlowOf(
      customer,
      pocketsOf(customer).filter(({ type }) => SAVINGS.includes(type) === isSaving),
      userTimeZone,
    );
  }),
  get<ActivityReply>('/cash-flow/pocket', ({ customer, query: { pocketId, userTimeZone } }) =>
    cashFlowOf(
      customer,
      pocketsOf(customer).filter(({ pocket_id, type }) =>
        pocketId ? pocket_id === pocketId : type === 'Spending',
      ),
      userTimeZone,
    ),
  ),
];
