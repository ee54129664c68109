import type { AccountFunding } from '@/domain/onboarding/quillet/endpoints';
import { FUNDING_STATUS_PATH } from '../../../src/domain/onboarding/quillet/endpoints.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get } from '../../framework/route.ts';
import { Settling } from '../../framework/Settling.ts';
import { promisedFunding } from '../onboarding/consents.ts';
import { plan } from './calendar.ts';
import { cardsOf, newCard } from './cards/cards.ts';
import { book } from './ledger/ledger.ts';
import { checkingOf } from './pockets/pockets.ts';

const READS_BEFORE_FUNDING = 2;
const FIRST_RETRY_MS = 100;

/** The service desk takes a moment to put the money into a new account. */
const fundingOf = perCustomer((customer) => {
  const promised = promisedFunding(customer);
  if (promised.funding_source === 'CARD') {
    const handedOver = newCard(customer, `desk-card-${customer.phone}`, '4417');
    cardsOf(customer).change((cards) => [handedOver, ...cards]);
  }
  const funding = new Settling<AccountFunding>(customer.clock, { status: 'PENDING' });
  funding.change(() => fund(customer, promised), { afterReads: READS_BEFORE_FUNDING });
  return funding;
});

function fund(customer: Customer, promised: AccountFunding): AccountFunding {
  payIn(customer, toCents(promised.funding_amount ?? 0));
  return promised;
}

/** Tokens carry a new account only after a while, and its money must not get lost until then. */
function payIn(customer: Customer, cents: number, retryMs = FIRST_RETRY_MS) {
  const checking = checkingOf(customer);
  if (!checking) {
    plan(customer, customer.clock.now() + retryMs, () => payIn(customer, cents, 2 * retryMs));
    return;
  }
  book(customer, checking, {
    description: 'Grovane',
    category: 'Transfer',
    trn_code: TRN_CODE.BARCODE_CASH_DEPOSIT,
    source_type: 'BARCODE_CASH_DEPOSIT',
    cents,
  });
}

export const deskFundingRoutes = [
  get<AccountFunding>(`${FUNDING_STATUS_PATH}/:userId`, ({ customer }) =>
    fundingOf(customer).read(),
  ),
];
