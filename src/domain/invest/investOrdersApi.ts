import { addToList } from '@/core/api/addToList';
import { type ApiRequest, type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  INVEST_ACCOUNT_CACHE_TAG,
  INVEST_HALDEN_BASE_URL,
  INVEST_ORDER_CACHE_TAG,
  INVEST_ORDERS_CACHE_TAG,
  INVEST_RECURRING_ORDER_CACHE_TAG,
  INVEST_RECURRING_ORDERS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type InvestAccountDetails,
  type InvestOrderDetails,
  type InvestOrderRequest,
  type InvestOrdersPage,
  type InvestRecurringOrderDetails,
  type InvestRecurringOrdersReply,
  type NewInvestRecurringOrder,
  INVEST_ACCOUNT_PATHS as PATHS,
} from './endpoints';
import './strings';

type Account = { account_id: string };
type Order = Account & { order_id: string };
type RecurringOrder = Account & { recurring_order_id: string };

const urlOf = (path: string, { account_id }: Account, id = '') =>
  `/${INVEST_HALDEN_BASE_URL}${path
    .replace(':accountId', encodeURIComponent(account_id))
    .replace(/:\w+/, encodeURIComponent(id))}`;

const PAGE_SIZE = 50;

/** All that ask for the orders in a share, or in any, ask alike, and so share one reply. */
export const latestOrdersOf = (account_id: string, symbol = '') => ({
  account_id,
  limit: PAGE_SIZE,
  cursor: '',
  symbol,
});

/** The screens say themselves what went wrong, and whether money moved. */
const toldByScreen = { showErrorModal: false };
const forInvest = { errorModalProduct: 'Invest' as const };

const readOrder = (store: ApiStore, order: Order): Promise<InvestOrderDetails> =>
  readNow(store, investOrdersApi.endpoints.getInvestOrder, order);

const readRecurring = (store: ApiStore, account: Account): Promise<InvestRecurringOrdersReply> =>
  readNow(store, investOrdersApi.endpoints.getInvestRecurringOrders, account);

const recurringOrders = {
  touches: [INVEST_RECURRING_ORDERS_CACHE_TAG, INVEST_RECURRING_ORDER_CACHE_TAG],
  thing: () => templateTs1('commandThingRecurringInvestments'),
} as const;

const isSamePlan = (one: NewInvestRecurringOrder, other: NewInvestRecurringOrder) =>
  one.pocket_id === other.pocket_id &&
  one.symbol === other.symbol &&
  one.amount === other.amount &&
  one.frequency === other.frequency;

const withTransactions = fillIn<InvestOrdersPage>({ transactions: [] });

/** What is bought and sold. An order goes through the payment desk, which sends it once. */
export const investOrdersApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getInvestAccount: build.query<InvestAccountDetails, string>({
      query: (account_id) => urlOf(PATHS.ACCOUNT, { account_id }),
      providesTags: [INVEST_ACCOUNT_CACHE_TAG],
      extraOptions: toldByScreen,
    }),

    getInvestOrders: build.query<
      InvestOrdersPage,
      Account & { limit: number; cursor: string; symbol: string }
    >({
      query: ({ account_id, symbol, ...page }) => ({
        url: urlOf(PATHS.ORDERS, { account_id }),
        params: { ...page, symbol: symbol || undefined },
      }),
      transformResponse: withTransactions,
      providesTags: [INVEST_ORDERS_CACHE_TAG],
      extraOptions: toldByScreen,
    }),
    /** All there are, page by page. */
    getInvestOrderHistory: build.infiniteQuery<
      InvestOrdersPage,
      Account & { symbol: string },
      string
    >({
      infiniteQueryOptions: {
        initialPageParam: '',
        getNextPageParam: ({ transactions }) =>
          transactions.length < PAGE_SIZE ? undefined : transactions.at(-1)?.id,
      },
      query: ({ queryArg: { symbol, ...account }, pageParam: cursor }) => ({
        url: urlOf(PATHS.ORDERS, account),
        params: { limit: PAGE_SIZE, cursor, symbol },
      }),
      transformResponse: withTransactions,
      providesTags: [INVEST_ORDERS_CACHE_TAG],
      extraOptions: toldByScreen,
    }),
    getInvestOrder: build.query<InvestOrderDetails, Order>({
      query: ({ order_id, ...account }) => urlOf(PATHS.ORDER, account, order_id),
      providesTags: [INVEST_ORDER_CACHE_TAG],
      extraOptions: toldByScreen,
    }),
    /** Says no more than yes: what becomes of an order is read by its id. */
    placeInvestOrder: build.mutation<unknown, InvestOrderRequest>({
      query: (body) => ({ url: urlOf(PATHS.ORDERS, body), method: 'POST', body }),
      extraOptions: toldByScreen,
    }),
    cancelInvestOrder: build.mutation<void, Order>({
      query: ({ order_id, ...account }) => ({
        url: urlOf(PATHS.ORDER, account, order_id),
        method: 'DELETE',
        touches: [
          INVEST_ORDERS_CACHE_TAG,
          INVEST_ORDER_CACHE_TAG,
          BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
        ],
        movesMoney: true,
        thing: () => templateTs1('commandThingInvestOrder'),
        isDone: async (store) =>
          (await readOrder(store, { ...account, order_id })).status === 'CANCELED',
      }),
      extraOptions: forInvest,
    }),

    getInvestRecurringOrders: build.query<InvestRecurringOrdersReply, Account>({
      query: (account) => urlOf(PATHS.RECURRING_ORDERS, account),
      transformResponse: fillIn<InvestRecurringOrdersReply>({ recurring_orders: [] }),
      providesTags: [INVEST_RECURRING_ORDERS_CACHE_TAG],
      extraOptions: toldByScreen,
    }),
    getInvestRecurringOrder: build.query<InvestRecurringOrderDetails, RecurringOrder>({
      query: ({ recurring_order_id, ...account }) =>
        urlOf(PATHS.RECURRING_ORDER, account, recurring_order_id),
      providesTags: [INVEST_RECURRING_ORDER_CACHE_TAG],
      extraOptions: toldByScreen,
    }),
    /** Sent twice it would buy twice each time. Where its reply is lost, it's known as the one that wasn't listed before. */
    createInvestRecurringOrder: build.mutation<
      InvestRecurringOrderDetails,
      NewInvestRecurringOrder
    >({
      async queryFn(order, api, _options, send) {
        const readIds = async () =>
          (await readRecurring(api as ApiStore, order)).recurring_orders.map(({ id }) => id);
        const toRequest = (held?: string[]): ApiRequest => ({
          url: urlOf(PATHS.RECURRING_ORDERS, order),
          method: 'POST',
          body: order,
          ...recurringOrders,
          async isDone(store, hasYes) {
            const { recurring_orders } = await readRecurring(store, order);
            const reply = recurring_orders.find(
              (one) => isSamePlan(one, order) && (held ? !held.includes(one.id) : hasYes),
            );
            return reply !== undefined && { reply };
          },
        });
        const result = await addToList(order, readIds, (held) => send(toRequest(held)));
        return result as { data: InvestRecurringOrderDetails };
      },
      extraOptions: toldByScreen,
    }),
    deleteInvestRecurringOrder: build.mutation<void, RecurringOrder>({
      query: ({ recurring_order_id: id, ...account }) => ({
        url: urlOf(PATHS.RECURRING_ORDER, account, id),
        method: 'DELETE',
        ...recurringOrders,
        isDone: async (store) =>
          (await readRecurring(store, account)).recurring_orders.every((order) => order.id !== id),
      }),
      extraOptions: forInvest,
    }),
  }),
});

export const {
  useGetInvestAccountQuery,
  useGetInvestOrdersQuery,
  useGetInvestOrderHistoryInfiniteQuery,
  useGetInvestOrderQuery,
  useCancelInvestOrderMutation,
  useGetInvestRecurringOrdersQuery,
  useGetInvestRecurringOrderQuery,
  useDeleteInvestRecurringOrderMutation,
} = investOrdersApi;
