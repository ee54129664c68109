import type { AccountFunding } from '@/domain/onboarding/quillet/endpoints';
import { FUNDING_STATUS_PATH } from '../../../src/domain/onboarding/quillet/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get } from '../../framework/route.ts';
import { Settling } from '../../framework/Settling.ts';
import { promisedFunding } from '../onboarding/consents.ts';
import { handOverCard } from './cards/cards.ts';
import { payIntoNewAccount } from './payIntoNewAccount.ts';

const READS_BEFORE_FUNDING = 2;

/** The service desk takes a moment to put the money into a new account. */
const fundingOf = perCustomer((customer) => {
  const promised = promisedFunding(customer);
  if (promised.funding_source === 'CARD') handOverCard(customer, '4417');
  const funding = new Settling<AccountFunding>(customer.clock, { status: 'PENDING' });
  funding.change(() => fund(customer, promised), { afterReads: READS_BEFORE_FUNDING });
  return funding;
});

function fund(customer: Customer, promised: AccountFunding): AccountFunding {
  payIntoNewAccount(customer, 'Grovane', toCents(promised.funding_amount ?? 0));
  return promised;
}

export const deskFundingRoutes = [
  get<AccountFunding>(`${FUNDING_STATUS_PATH}/:userId`, ({ customer }) =>
    fundingOf(customer).read(),
  ),
];
