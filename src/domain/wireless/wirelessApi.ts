import { isNotFound } from '@/core/api/apiErrorPredicates';
import { type ApiRequest, type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_WIRELESS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { toList } from '@/core/api/fillIn';
import { createUuid } from '@/platform/createUuid';
import {
  type GigsConnectSession,
  type GigsConnectSessionRequest,
  WIRELESS_BASE_URL,
  WIRELESS_PATHS,
  type WirelessAccount,
  type WirelessApiSource,
  type WirelessCarriersReply,
  type WirelessCheckoutQuotes,
  type WirelessOrder,
  type WirelessPayment,
  type WirelessPlan,
  type WirelessPorting,
  type WirelessPortingRequest,
  type WirelessPortOutCredentials,
  type WirelessSimCredentials,
  type WirelessSubscription,
} from './endpoints';
import { isPlanBought, livePortingOf } from './planStage';

const urlOf = (path: string, wirelessId = '') =>
  `/${WIRELESS_BASE_URL}${path.replace(':wirelessId', encodeURIComponent(wirelessId))}`;

const common = {
  providesTags: [HALDEN_WIRELESS_CACHE_TAG],
  extraOptions: { showErrorModal: false },
} as const;
/** The quote also tells what can pay, and how much it holds. */
const withBalance = [
  HALDEN_WIRELESS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
] as const;

const queries = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const ofAccount = <Reply>(path: string) =>
      build.query<Reply, WirelessAccount>({
        query: ({ wirelessId }) => urlOf(path, wirelessId),
        ...common,
      });
    return {
      getAvailablePlan: build.query<WirelessPlan, { source: WirelessApiSource }>({
        query: (params) => ({ url: urlOf(WIRELESS_PATHS.AVAILABLE_PLAN), params }),
        ...common,
      }),
      getCarriers: build.query<WirelessCarriersReply, void>({
        query: () => urlOf(WIRELESS_PATHS.CARRIERS),
        transformResponse: toList,
        ...common,
      }),
      getWirelessPlan: build.query<WirelessPlan, WirelessAccount & { source: WirelessApiSource }>({
        query: ({ source, wirelessId }) => ({
          url: urlOf(WIRELESS_PATHS.PLAN, wirelessId),
          params: { source },
        }),
        ...common,
      }),
      getSubscription: ofAccount<WirelessSubscription>(WIRELESS_PATHS.SUBSCRIPTION),
      getCheckoutQuotes: build.query<WirelessCheckoutQuotes, WirelessAccount>({
        query: ({ wirelessId }) => urlOf(WIRELESS_PATHS.CHECKOUT_QUOTES, wirelessId),
        ...common,
        providesTags: [...withBalance, { type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' }],
      }),
      getSimCredentials: ofAccount<WirelessSimCredentials>(WIRELESS_PATHS.SIM_CREDENTIALS),
      getPayments: build.query<WirelessPayment[], WirelessAccount>({
        query: ({ wirelessId }) => urlOf(WIRELESS_PATHS.PAYMENTS, wirelessId),
        transformResponse: toList,
        ...common,
      }),
      getPortOutCredentials: ofAccount<WirelessPortOutCredentials>(
        WIRELESS_PATHS.PORT_OUT_CREDENTIALS,
      ),
    };
  },
});

const readSubscription = (store: ApiStore, { wirelessId }: WirelessAccount) =>
  readNow(store, queries.endpoints.getSubscription, { wirelessId });

/** Only a plan that is bought shows the number that comes along to it; before that nothing does, and a yes must do. */
async function readPlanWithNumber(store: ApiStore, account: WirelessAccount) {
  const subscription = await readSubscription(store, account).catch((error: unknown) => {
    if (isNotFound(error)) return undefined;
    throw error;
  });
  return isPlanBought(subscription) ? subscription : undefined;
}

/** Under a key of its own it can be asked again for a reply that got lost, where nothing else tells of it. */
const withKey = () => ({ [IDEMPOTENCY_KEY_HEADER]: createUuid() });

/** What pays for the plan shows it, too. Whoever tries again, and whatever is shown next, goes by the subscription. */
const paid = {
  touches: withBalance,
  movesMoney: true,
} as const;

export const haldenWirelessApi = queries.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    /** The screens say themselves what went wrong, and whether money moved. */
    const command = <Reply, Args>(query: (args: Args) => ApiRequest) =>
      build.mutation<Reply, Args>({
        query: (args) => ({ method: 'POST', touches: [HALDEN_WIRELESS_CACHE_TAG], ...query(args) }),
        extraOptions: { showErrorModal: false },
      });
    const setPorting = (method: 'POST' | 'PATCH') =>
      command<WirelessPorting, WirelessAccount & WirelessPortingRequest>(
        ({ wirelessId, ...body }) => ({
          url: urlOf(WIRELESS_PATHS.PORTING, wirelessId),
          method,
          headers: withKey(),
          body,
          async isDone(store, hasYes) {
            const plan = await readPlanWithNumber(store, { wirelessId });
            if (!plan) return hasYes;
            const reply = plan.porting;
            const isSet =
              reply?.status === 'draft' &&
              reply.phoneNumber === body.phoneNumber &&
              reply.donorProvider === body.donorProvider;
            return isSet && { reply };
          },
        }),
      );
    return {
      /** Gives the one account again to whoever has begun to sign up before. */
      createAccount: command<{ wireless_id: string }, void>(() => ({
        url: urlOf(WIRELESS_PATHS.ACCOUNTS),
        headers: withKey(),
      })),
      createPorting: setPorting('POST'),
      updatePorting: setPorting('PATCH'),
      cancelPorting: command<WirelessPorting, WirelessAccount>(({ wirelessId }) => ({
        url: urlOf(WIRELESS_PATHS.PORTING, wirelessId),
        method: 'DELETE',
        headers: withKey(),
        async isDone(store, hasYes) {
          const plan = await readPlanWithNumber(store, { wirelessId });
          if (!plan) return hasYes;
          return !livePortingOf(plan.porting) && { reply: plan.porting };
        },
      })),
      createSubscription: command<WirelessSubscription, WirelessAccount & WirelessOrder>(
        ({ wirelessId, ...body }) => ({
          url: urlOf(WIRELESS_PATHS.SUBSCRIPTION, wirelessId),
          body,
          ...paid,
          opens: () => ({ product: 'tamlo_wireless' }),
          async isDone(store) {
            const reply = await readSubscription(store, { wirelessId });
            return isPlanBought(reply) && { reply };
          },
        }),
      ),
      updateSubscription: command<
        WirelessSubscription,
        WirelessAccount & { financialDeviceId: string }
      >(({ wirelessId, financialDeviceId: financial_device_id }) => ({
        url: urlOf(WIRELESS_PATHS.SUBSCRIPTION, wirelessId),
        method: 'PATCH',
        body: { financial_device_id },
        async isDone(store) {
          const reply = await readSubscription(store, { wirelessId });
          return reply.backup_device?.financial_device_id === financial_device_id && { reply };
        },
      })),
      cancelSubscription: command<WirelessSubscription, WirelessAccount>(({ wirelessId }) => ({
        url: urlOf(WIRELESS_PATHS.CANCELLATION, wirelessId),
        ...paid,
        async isDone(store) {
          const reply = await readSubscription(store, { wirelessId });
          return Boolean(reply.canceled_at) && { reply };
        },
      })),
      resumeSubscription: command<WirelessSubscription, WirelessAccount>(({ wirelessId }) => ({
        url: urlOf(WIRELESS_PATHS.CANCELLATION, wirelessId),
        method: 'DELETE',
        ...paid,
        async isDone(store) {
          const reply = await readSubscription(store, { wirelessId });
          // One that has ended may not say that it was canceled.
          return isPlanBought(reply) && !reply.canceled_at && { reply };
        },
      })),
      /** Each visit to the page has one of its own, and changes nothing by itself. */
      createGigsConnectSession: command<
        GigsConnectSession,
        WirelessAccount & GigsConnectSessionRequest
      >(({ wirelessId, ...body }) => ({
        url: urlOf(WIRELESS_PATHS.CONNECT_SESSIONS, wirelessId),
        headers: withKey(),
        body,
        touches: undefined,
      })),
    };
  },
});

export const {
  useCancelPortingMutation,
  useCancelSubscriptionMutation,
  useCreateAccountMutation,
  useCreateGigsConnectSessionMutation,
  useCreatePortingMutation,
  useCreateSubscriptionMutation,
  useGetAvailablePlanQuery,
  useGetCarriersQuery,
  useGetCheckoutQuotesQuery,
  useGetPaymentsQuery,
  useGetPortOutCredentialsQuery,
  useGetSimCredentialsQuery,
  useGetSubscriptionQuery,
  useGetWirelessPlanQuery,
  useResumeSubscriptionMutation,
  useUpdatePortingMutation,
  useUpdateSubscriptionMutation,
} = haldenWirelessApi;
