import { perCustomer } from '../../framework/perState.ts';
import type { CustomerCall, Route } from '../../framework/route.ts';
import { catchUp } from './calendar.ts';
import { openAccount } from './openAccount.ts';

/** One note for all services, as each customer's arrangements are made once. */
const opened = perCustomer(openAccount);

/**
 * Whoever asks finds the account as the clock has it, and opened when nobody asked before. What others have done shows,
 * too: friends send money, and their paychecks bring points.
 */
export const upToDate = (route: Route): Route =>
  route.open
    ? route
    : {
        ...route,
        answer: (call: CustomerCall<never>) => {
          opened(call.customer);
          catchUp(...call.state.customers);
          return route.answer(call);
        },
      };
