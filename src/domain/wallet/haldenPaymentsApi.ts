import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import {
  HALDEN_WALLET_PAYMENTS_CACHE_TAG,
  PAYMENTS_BASE_URL,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { pageAfter } from '@/core/api/pageAfter';
import type { RootState } from '@/core/store/rootReducer';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  type InitiatePayment,
  PAYMENTS_PATHS,
  type PaymentSession,
  type WalletActivityPage,
} from './endpoints';

type SessionArgument = { session_id: string };

type ActivityArgument = {
  wallet_id: string;
  /** Without one, the payments of all cards. */
  card_id?: string;
  limit?: number;
  excludeFailed?: boolean;
};

/** The list may be missing where it's empty. */
type ActivityReply = { payments?: Partial<WalletActivityPage['payments']> };

const at = (path: string) => `/${PAYMENTS_BASE_URL}${path}`;

const QUIET = { showErrorModal: false };
const ALL_CARDS = 'ALL';
const paymentsOf = (card_id = ALL_CARDS) =>
  ({ type: HALDEN_WALLET_PAYMENTS_CACHE_TAG, id: card_id }) as const;

export const haldenPaymentsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getPaymentSession: build.query<PaymentSession, SessionArgument>({
      query: ({ session_id }) => at(`${PAYMENTS_PATHS.PAYMENT}/${encodeURIComponent(session_id)}`),
      extraOptions: QUIET,
      providesTags: ASKED_ONCE,
    }),
    initiatePayment: build.mutation<PaymentSession, InitiatePayment>({
      query: (body) => ({
        url: at(PAYMENTS_PATHS.PAYMENT),
        method: 'POST',
        body,
        // Whoever stands at a register must soon know how it goes.
        timeout: 10 * ONE_SEC_IN_MS,
        // A payment is new in its card's list and in the list of all cards.
        touches: [paymentsOf(body.card_id), paymentsOf()],
      }),
      extraOptions: QUIET,
    }),
    /** Loaded again, it starts over from the first page, where a new payment is. */
    getCardTransactions: build.infiniteQuery<WalletActivityPage, ActivityArgument, string>({
      infiniteQueryOptions: {
        initialPageParam: '',
        getNextPageParam: pageAfter(({ payments }) => payments.cursor),
      },
      query: ({ queryArg: { wallet_id, ...list }, pageParam }) => ({
        url: at(`${PAYMENTS_PATHS.ACTIVITY}/${encodeURIComponent(wallet_id)}`),
        params: { ...list, cursor: pageParam || undefined },
      }),
      transformResponse: (reply: ActivityReply) => ({ payments: { data: [], ...reply.payments } }),
      providesTags: (_pages, _error, { card_id }) => [paymentsOf(card_id)],
      extraOptions: { ...QUIET, enrollments: ['vantu_wallet'] },
    }),
  }),
});

export const {
  useGetPaymentSessionQuery,
  useInitiatePaymentMutation,
  useGetCardTransactionsInfiniteQuery,
} = haldenPaymentsApi;

export const getPaymentSessionSelect = (session: SessionArgument) => (state: RootState) =>
  haldenPaymentsApi.endpoints.getPaymentSession.select(session)(state);
