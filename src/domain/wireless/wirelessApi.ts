import { HALDEN_WIRELESS_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  WIRELESS_BASE_URL,
  WIRELESS_PATHS,
  type WirelessApiSource,
  type WirelessPlan,
  type WirelessSubscription,
} from './endpoints';

type Account = { wirelessId: string };

const urlOf = (path: string, { wirelessId }: Account) =>
  `/${WIRELESS_BASE_URL}${path.replace(':wirelessId', encodeURIComponent(wirelessId))}`;

const common = {
  providesTags: [HALDEN_WIRELESS_CACHE_TAG],
  extraOptions: { showErrorModal: false },
} as const;

export const haldenWirelessApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getSubscription: build.query<WirelessSubscription, Account>({
      query: (args) => urlOf(WIRELESS_PATHS.SUBSCRIPTION, args),
      ...common,
    }),
    getWirelessPlan: build.query<WirelessPlan, Account & { source: WirelessApiSource }>({
      query: ({ source, ...account }) => ({
        url: urlOf(WIRELESS_PATHS.PLAN, account),
        params: { source },
      }),
      ...common,
    }),
  }),
});

export const { useGetSubscriptionQuery, useGetWirelessPlanQuery } = haldenWirelessApi;
