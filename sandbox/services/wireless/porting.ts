import type { WirelessPorting, WirelessPortingRequest } from '@/domain/wireless/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { installSim, setUp, update } from './subscriptions.ts';
import { accountOf, at, isNumberMoving } from './wirelessAccount.ts';

/** For tests and developers: what becomes of the number that comes along, and of the eSIM. */
export type WirelessChange = { porting?: Partial<WirelessPorting>; isSimInstalled?: boolean };

export function changeWireless(customer: Customer, { porting, isSimInstalled }: WirelessChange) {
  const account = accountOf(customer);
  if (porting?.status === 'completed') completeTransfer(customer);
  else if (porting && account.porting) account.porting = { ...account.porting, ...porting };
  if (isSimInstalled) installSim(customer);
}

const isGivenUp = (porting?: WirelessPorting) => !porting || porting.status === 'canceled';

/** Chosen before the plan is bought. */
export function chooseNumber(customer: Customer, request: WirelessPortingRequest) {
  if (!isGivenUp(accountOf(customer).porting)) throw typeError(409, 'PORTING_EXISTS');
  return setNumber(customer, request);
}

/** Put right before that, and after the old carrier has declined. */
export function changeNumber(customer: Customer, request: WirelessPortingRequest) {
  if (isGivenUp(accountOf(customer).porting)) throw notFound('PORTING_NOT_FOUND');
  return setNumber(customer, request);
}

function setNumber(customer: Customer, request: WirelessPortingRequest): WirelessPorting {
  const account = accountOf(customer);
  if (['requested', 'completed'].includes(account.porting?.status ?? '')) {
    throw typeError(409, 'TRANSFER_UNDER_WAY');
  }
  account.porting = { ...request, status: 'draft' };
  return account.porting;
}

/** The customer stays with the old carrier's number there, and gets a new one here. */
export function giveUpNumber(customer: Customer): WirelessPorting {
  const account = accountOf(customer);
  if (!account.porting || isGivenUp(account.porting)) throw notFound('PORTING_NOT_FOUND');
  if (account.porting.status === 'completed') throw typeError(409, 'TRANSFER_COMPLETED');
  account.porting = { ...account.porting, status: 'canceled' };
  if (account.line.peek()?.status === 'pending') setUp(customer);
  return account.porting;
}

/** What the old carrier has been asked for, it does within a day. */
export function requestTransfer(customer: Customer) {
  const account = accountOf(customer);
  if (!account.porting) throw notFound('PORTING_NOT_FOUND');
  const { phoneNumber, donorProvider } = account.porting;
  account.porting = { phoneNumber, donorProvider, status: 'requested' };
  plan(customer, customer.clock.now() + DAY_IN_MS, () => {
    if (account.porting?.status === 'requested') completeTransfer(customer);
  });
}

function completeTransfer(customer: Customer) {
  const { porting } = accountOf(customer);
  if (!porting || !isNumberMoving(customer)) return;
  const { phoneNumber, donorProvider } = porting;
  accountOf(customer).porting = { phoneNumber, donorProvider, status: 'completed' };
  const activated_at = at(customer.clock.now());
  update(customer, { status: 'active', phone_number: phoneNumber, activated_at });
}
