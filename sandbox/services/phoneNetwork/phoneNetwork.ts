import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { Tickets } from '../../framework/Tickets.ts';
import { changeWireless, requestTransfer } from '../wireless/porting.ts';
import { eSimPage } from './eSimPage.ts';
import { transferPage } from './transferPage.ts';

const HOUR_IN_MS = 60 * 60_000;

/** Whose number may be transferred, by the token that opens the page for it. */
export const transfersOf = perState(({ clock }) => new Tickets<Customer>(clock, HOUR_IN_MS));

/** Whose line an eSIM is for, by what stands in its activation code. */
export const eSimsOf = perState(({ clock }) => new Tickets<Customer>(clock, HOUR_IN_MS));

const holderOf = (tickets: Tickets<Customer>, token: string) => {
  const customer = tickets.read(token);
  if (!customer) throw typeError(404, 'UNKNOWN_TOKEN');
  return customer;
};

/** Plays the firm that transfers numbers between carriers, and the phone that eSIMs are added to. */
export const phoneNetwork: Service = {
  at: STAND_IN_PATHS.PHONE_NETWORK,
  routes: [
    openGet('/transfer', transferPage),
    openPost<{ token: string; declinedCode?: string }>('/transfers', ({ state, body }) => {
      const customer = holderOf(transfersOf(state), body.token);
      requestTransfer(customer);
      const { declinedCode } = body;
      if (declinedCode) changeWireless(customer, { porting: { status: 'declined', declinedCode } });
    }),
    openGet('/esim', eSimPage),
    openPost<{ activationCode: string }>('/esims', ({ state, body }) => {
      const token = body.activationCode.split('$').at(-1) ?? '';
      changeWireless(holderOf(eSimsOf(state), token), { isSimInstalled: true });
    }),
  ],
};
