import { addMonths } from 'date-fns';
import type { LatestDealReply, LatestDealRequest } from '@/domain/deals/endpoints';
import { DEALS_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { LATEST_DEAL_PATH } from '../../../src/domain/deals/endpoints.ts';
import { openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** "ended" in the code of the partner's link brings a bonus that is over, "cash" another kind of deal. */
function latestDeal(code: string, now: number): LatestDealReply {
  if (code.includes('cash')) return { deals: [] };
  return {
    bonus_tiles: [
      {
        campaign_id: 'latest-offer',
        header: 'Only this month',
        title: 'Earn 500 points',
        subtitle: 'Pay $10 or more with your wallet.',
        logo_url: `data:image/svg+xml,${encodeURIComponent(LOGO)}`,
        end_time_utc: addMonths(now, code.includes('ended') ? -1 : 1).toISOString(),
      },
    ],
  };
}

const LOGO =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="#6b3fd4"/><circle cx="20" cy="20" r="10" fill="#ffd166"/></svg>';

export const deals: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${DEALS_BASE_URL}-v2`,
  routes: [
    openPost<LatestDealRequest, LatestDealReply>(LATEST_DEAL_PATH, ({ state, body }) =>
      latestDeal(body.auth_code, state.clock.now()),
    ),
  ],
};
