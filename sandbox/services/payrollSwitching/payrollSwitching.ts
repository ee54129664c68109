import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { PAYCHECK } from '../banking/ledger/habits.ts';
import { book } from '../banking/ledger/ledger.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { bankingUserOf } from '../banking/users/bankingUser.ts';
import { countFor } from '../offers/promotions.ts';
import { earnBonus } from '../points/bonuses.ts';
import { atomicPage } from './atomicPage.ts';
import { payrollTokensOf } from './payrollTokens.ts';
import { pinwheelPage } from './pinwheelPage.ts';

const DAYS_TO_FIRST_PAYDAY = 7;
const DAYS_BETWEEN_PAYDAYS = 14;

/** From the first paycheck on the customer counts as paid here, which some are promised points or money for. */
function awaitPaycheck(customer: Customer, days = DAYS_TO_FIRST_PAYDAY) {
  plan(customer, customer.clock.now() + days * DAY_IN_MS, () => {
    const checking = checkingOf(customer);
    if (!checking) return;
    book(customer, checking, PAYCHECK);
    Object.assign(bankingUserOf(customer), {
      is_paycheck_user: true,
      is_direct_deposit_user: true,
    });
    earnBonus(customer, 'paycheck');
    countFor(customer, 'paychecks', PAYCHECK.cents);
    awaitPaycheck(customer, DAYS_BETWEEN_PAYDAYS);
  });
}

/** Plays the firms that have an employer send pay to another account; both tell the bank of it. */
export const payrollSwitching: Service = {
  at: STAND_IN_PATHS.PAYROLL_SWITCHING,
  routes: [
    openGet('/atomic', atomicPage),
    openGet('/pinwheel', pinwheelPage),
    openPost<{ token: string }>('/switches', ({ state, body }) => {
      const customer = payrollTokensOf(state).read(body.token);
      if (!customer) throw typeError(404, 'UNKNOWN_TOKEN');
      const user = bankingUserOf(customer);
      if (!user.is_direct_deposit_setup_completed) awaitPaycheck(customer);
      user.is_direct_deposit_setup_completed = true;
    }),
  ],
};
