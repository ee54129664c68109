import type { Customer } from '../../customers/Customer.ts';
import { entriesOf as pointsOf } from '../points/ledger.ts';
import { planRenewal } from '../wireless/subscriptions.ts';
import { DAY_IN_MS } from './calendar.ts';
import { planPastDecisions } from './checkDeposits/checkDeposits.ts';
import { planCreditBuilders } from './creditBuilder/creditBuilderPayments.ts';
import { planInterest } from './ledger/interest.ts';
import { entriesOf } from './ledger/ledger.ts';
import { planLoanAutopay } from './loans/loanAutopay.ts';
import { planPaydays } from './pay/paydays.ts';
import { checkingOf, pocketsOf } from './pockets/pockets.ts';
import { moveBetweenPockets } from './transfers/pocketTransfers.ts';
import { startRecurring } from './transfers/recurringTransfers.ts';

/** What customers did and had arranged before anyone looks at their accounts. */
export function openAccount(customer: Customer) {
  // The past ends now, however late somebody looks at it.
  entriesOf(customer);
  pointsOf(customer);
  planLoanAutopay(customer);
  planCreditBuilders(customer);
  planPaydays(customer);
  planInterest(customer);
  planPastDecisions(customer);
  if ('tamlo_wireless' in customer.enrollments.peek()) planRenewal(customer);
  const pockets = pocketsOf(customer);
  const checking = checkingOf(customer);
  const holiday = pockets.find(({ name }) => name === 'Holiday');
  if (!checking || !holiday) return;
  const amount = 25;
  startRecurring(customer, {
    transfer_type: 'POCKET_TO_POCKET',
    amount,
    frequency: 'EVERY_OTHER_WEEK',
    first_transfer_date: new Date(customer.clock.now() + 5 * DAY_IN_MS).toISOString(),
    source: { id: checking.pocket_id, name: checking.name },
    destination: { id: holiday.pocket_id, name: holiday.name },
    move: () =>
      moveBetweenPockets(customer, {
        origin_pocket_id: checking.pocket_id,
        destination_pocket_id: holiday.pocket_id,
        amount,
      }),
  });
}
