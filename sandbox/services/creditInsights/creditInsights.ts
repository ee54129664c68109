import { formatISO, startOfMonth } from 'date-fns';
import { CREDIT_INSIGHTS_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CREDIT_SCORE_PATH,
  type CreditScorePreference,
} from '../../../src/domain/creditInsights/endpoints.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** The bureau reports at the beginning of each month. */
export const creditInsights: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${CREDIT_INSIGHTS_BASE_URL}`,
  routes: [
    get<CreditScorePreference>(
      `${CREDIT_SCORE_PATH}:creditInsightsId`,
      forOwnAccount('vantu_credit_insights', 'creditInsightsId', ({ customer }) => ({
        credit_score: 684,
        credit_score_date: formatISO(startOfMonth(customer.clock.now()), {
          representation: 'date',
        }),
      })),
    ),
  ],
};
