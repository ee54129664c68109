/*
 * Adds the request for the latest deal to the shared vantuHaldenApi and exports its hook. The
 * reply has one of two shapes, so callers need the guard below before they read bonus_tiles.
 */
import { DEALS_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  LATEST_DEAL_PATH,
  type LatestDealReply,
  type LatestDealRequest,
  type PointsDeal,
} from './endpoints';

const haldenDealsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getDealsLatest: build.mutation<LatestDealReply, LatestDealRequest>({
      query: (body) => ({
        url: `/${DEALS_BASE_URL}-v2${LATEST_DEAL_PATH}`,
        method: 'POST',
        body,
      }),
      // The page says itself when there is nothing to show.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetDealsLatestMutation } = haldenDealsApi;

/**
 * Only the key counts, not its content: { bonus_tiles: [] } is still a points deal, with nothing
 * in it.
 */
export const isPointsDealResponse = (reply: LatestDealReply): reply is PointsDeal =>
  Object.hasOwn(reply, 'bonus_tiles');
