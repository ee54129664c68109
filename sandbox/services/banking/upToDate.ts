import { perCustomer } from '../../framework/perState.ts';
import type { CustomerCall, Route } from '../../framework/route.ts';
import { invitedBy } from '../referrals/invitations.ts';
import { catchUp } from './calendar.ts';
import { openAccount } from './openAccount.ts';

/** One note for all services, as each customer's arrangements are made once. */
const opened = perCustomer(openAccount);

/** Whoever asks finds the account as the clock has it, and opened when nobody asked before. Friends' paychecks bring points, too. */
export const upToDate = (route: Route): Route =>
  route.open
    ? route
    : {
        ...route,
        answer: (call: CustomerCall<never>) => {
          opened(call.customer);
          catchUp(call.customer);
          invitedBy(call.customer).forEach(catchUp);
          return route.answer(call);
        },
      };
