import { formatISO, startOfMonth } from 'date-fns';
import type { CREDIT_INSIGHTS_BASE_URL } from '@/core/api/constants/generalConstants';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import type { CreditScorePreference } from '../../../src/domain/creditInsights/endpoints';
import { CREDIT_SCORE_PATH } from '../../../src/domain/creditInsights/endpoints.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const PATH: `/${typeof CREDIT_INSIGHTS_BASE_URL}` = '/creditinsights';

/** The bureau reports at the beginning of each month. */
export const creditInsights: Service = {
  at: `${STAND_IN_PATHS.ZARROW}${PATH}`,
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
