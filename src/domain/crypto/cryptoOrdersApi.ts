import { addToList } from '@/core/api/addToList';
import { type ApiRequest, type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  HALDEN_CRYPTO_ORDERS_TAG,
  HALDEN_CRYPTO_RECURRING_ORDERS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { readChanged } from '@/core/api/readChanged';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CRYPTO_SYMBOLS } from './cryptoConstants';
import {
  CRYPTO_BASE_URL,
  CRYPTO_PATHS,
  type CryptoOrder,
  type CryptoOrderEstimateRequest,
  type CryptoOrdersReply,
  type CryptoQuote,
  type CryptoRecurringOrder,
  type CryptoRecurringOrdersReply,
  type NewCryptoRecurringOrder,
} from './endpoints';
import './strings';

const urlOf = (path: string, id = '') =>
  `/${CRYPTO_BASE_URL}${path.replace(/:\w+/, encodeURIComponent(id))}`;

/** The screens say themselves what went wrong, and whether money moved. */
const toldByScreen = { showErrorModal: false };

const recurringOrders = {
  touches: [HALDEN_CRYPTO_RECURRING_ORDERS_CACHE_TAG],
  thing: () => templateTs1('commandThingRecurringBuys'),
} as const;

type Plan = Pick<
  NewCryptoRecurringOrder,
  'pocket_id' | 'target_currency' | 'purchase_amount' | 'frequency'
>;

const isSamePlan = (one: Record<keyof Plan, unknown>, other: Plan) =>
  one.pocket_id === other.pocket_id &&
  one.target_currency === other.target_currency &&
  one.purchase_amount === other.purchase_amount &&
  one.frequency === other.frequency;

async function readActiveOrders(store: ApiStore): Promise<CryptoRecurringOrder[]> {
  const { getRecurringOrders } = cryptoOrdersApi.endpoints;
  const { recurring_orders } = await readNow(store, getRecurringOrders, {
    symbols: [...CRYPTO_SYMBOLS],
  });
  return recurring_orders.filter(({ status }) => status === 'ACTIVE');
}

/** What is bought and sold. An order goes through the payment desk, which sends it once. */
export const cryptoOrdersApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCryptoOrder: build.query<CryptoOrder, { order_id: string }>({
      query: ({ order_id }) => urlOf(CRYPTO_PATHS.ORDER, order_id),
      providesTags: [HALDEN_CRYPTO_ORDERS_TAG],
      extraOptions: toldByScreen,
    }),
    getCryptoOrders: build.query<CryptoOrdersReply, { crypto_id: string }>({
      query: ({ crypto_id }) => urlOf(CRYPTO_PATHS.ACCOUNT_ORDERS, crypto_id),
      providesTags: [HALDEN_CRYPTO_ORDERS_TAG],
      extraOptions: toldByScreen,
    }),
    orderEstimate: build.mutation<CryptoQuote, CryptoOrderEstimateRequest>({
      query: (body) => ({ url: urlOf(CRYPTO_PATHS.ESTIMATES), method: 'POST', body }),
      extraOptions: toldByScreen,
    }),
    createOrder: build.mutation<CryptoOrder, { quote_id: string }>({
      query: (body) => ({ url: urlOf(CRYPTO_PATHS.ORDERS), method: 'POST', body }),
      // The payment desk looks after those that were made; a canceled one is listed, too.
      async onQueryStarted(_quote, { dispatch, queryFulfilled }) {
        const since = Date.now();
        const order = await queryFulfilled.then(({ data }) => data).catch(() => undefined);
        if (order?.status !== 'CANCELED') return;
        void readChanged(dispatch, [HALDEN_CRYPTO_ORDERS_TAG], { since });
      },
      extraOptions: toldByScreen,
    }),

    getRecurringOrders: build.query<CryptoRecurringOrdersReply, { symbols: string[] }>({
      query: ({ symbols }) => ({
        url: urlOf(CRYPTO_PATHS.RECURRING_ORDERS),
        params: { symbols: symbols.join() },
      }),
      transformResponse: fillIn<CryptoRecurringOrdersReply>({ recurring_orders: [] }),
      providesTags: [HALDEN_CRYPTO_RECURRING_ORDERS_CACHE_TAG],
      extraOptions: toldByScreen,
    }),
    /** Where its reply is lost, it's known as the one that wasn't listed before. */
    createCryptoRecurringOrder: build.mutation<CryptoRecurringOrder, NewCryptoRecurringOrder>({
      async queryFn(body, api, _options, send) {
        const readIds = async () =>
          (await readActiveOrders(api as ApiStore)).map(
            ({ recurring_order_id }) => recurring_order_id,
          );
        const toRequest = (held?: string[]): ApiRequest => ({
          url: urlOf(CRYPTO_PATHS.RECURRING_ORDERS),
          method: 'POST',
          body,
          ...recurringOrders,
          async isDone(store, hasYes) {
            const reply = (await readActiveOrders(store)).find(
              (order) =>
                isSamePlan(order, body) &&
                (held ? !held.includes(order.recurring_order_id) : hasYes),
            );
            return reply !== undefined && { reply };
          },
        });
        const result = await addToList(body, readIds, (held) => send(toRequest(held)));
        return result as { data: CryptoRecurringOrder };
      },
      extraOptions: toldByScreen,
    }),
    deleteCryptoRecurringOrder: build.mutation<void, { recurring_order_id: string }>({
      query: ({ recurring_order_id: id }) => ({
        url: urlOf(CRYPTO_PATHS.RECURRING_ORDER, id),
        method: 'DELETE',
        ...recurringOrders,
        isDone: async (store) =>
          (await readActiveOrders(store)).every(
            ({ recurring_order_id }) => recurring_order_id !== id,
          ),
      }),
      extraOptions: { errorModalProduct: 'Crypto' },
    }),
  }),
});

export const {
  useGetCryptoOrderQuery,
  useGetCryptoOrdersQuery,
  useGetRecurringOrdersQuery,
  useDeleteCryptoRecurringOrderMutation,
} = cryptoOrdersApi;
