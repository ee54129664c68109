import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { typeError } from '../../framework/ApiError.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { sendPayHere } from '../banking/pay/paydays.ts';
import { atomicPage } from './atomicPage.ts';
import { payrollTokensOf } from './payrollTokens.ts';
import { pinwheelPage } from './pinwheelPage.ts';

/** Plays the firms that have an employer send pay to another account; both tell the bank of it. */
export const payrollSwitching: Service = {
  at: STAND_IN_PATHS.PAYROLL_SWITCHING,
  routes: [
    openGet('/atomic', atomicPage),
    openGet('/pinwheel', pinwheelPage),
    openPost<{ token: string; employer: string }>('/switches', ({ state, body }) => {
      const customer = payrollTokensOf(state).read(body.token);
      if (!customer) throw typeError(404, 'UNKNOWN_TOKEN');
      sendPayHere(customer, body.employer);
    }),
  ],
};
