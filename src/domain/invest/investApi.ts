import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import {
  HALDEN_MARKET_DATA_TAG,
  INVEST_HALDEN_BASE_URL,
  INVEST_PORTFOLIO_CACHE_TAG,
  INVEST_PROFILE_ACCOUNT_CACHE_TAG,
  INVEST_STATEMENTS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn, toList } from '@/core/api/fillIn';
import type { RootState } from '@/core/store/rootReducer';
import type { Statement, TaxDocument } from '@/domain/documents/endpoints';
import { createUuid } from '@/platform/createUuid';
import {
  INSTRUMENT_PATHS,
  INVEST_ACCOUNT_USER_PATH,
  INVEST_DOCUMENT_PATHS,
  INVEST_PORTFOLIO_PATH,
  type InstrumentPage,
  type InstrumentSearch,
  type InstrumentSearchMetadata,
  type InvestAccountUser,
  type InvestInstrument,
  type InvestPortfolioData,
  type TopMovers,
} from './endpoints';

type Account = { account_id: string };
type PortfolioArgs = Account & { symbols?: string[]; instrument_ids?: string[] };

const urlOf = (path: string, { account_id }: Account) =>
  `/${INVEST_HALDEN_BASE_URL}${path.replace(':accountId', encodeURIComponent(account_id))}`;
const instrumentUrl = (path: string) => `/${INVEST_HALDEN_BASE_URL}${path}`;
const userUrl = `/${INVEST_HALDEN_BASE_URL}${INVEST_ACCOUNT_USER_PATH}`;

const PAGE_SIZE = 20;

const extraOptions = { showErrorModal: true, errorModalProduct: 'Invest' } as const;

const investApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getInvestUserPortfolio: build.query<InvestPortfolioData, PortfolioArgs>({
      query: ({ account_id, ...params }) => ({
        url: urlOf(INVEST_PORTFOLIO_PATH, { account_id }),
        params,
      }),
      providesTags: [INVEST_PORTFOLIO_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),

    getInvestStatements: build.query<Statement[], Account>({
      query: (account) => urlOf(INVEST_DOCUMENT_PATHS.STATEMENTS, account),
      transformResponse: toList,
      providesTags: [INVEST_STATEMENTS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    getInvestTaxDocuments: build.query<TaxDocument[], Account>({
      query: (account) => urlOf(INVEST_DOCUMENT_PATHS.TAX_DOCUMENTS, account),
      transformResponse: toList,
      providesTags: [INVEST_STATEMENTS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),

    getInvestInstrument: build.query<InvestInstrument, string>({
      query: (symbol) =>
        instrumentUrl(INSTRUMENT_PATHS.INSTRUMENT.replace(':symbol', encodeURIComponent(symbol))),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    /** Comes page by page; a page begins where all before it have ended. */
    searchInstruments: build.infiniteQuery<
      InstrumentPage,
      Omit<InstrumentSearch, 'limit' | 'offset'>,
      number
    >({
      infiniteQueryOptions: {
        initialPageParam: 0,
        getNextPageParam({ instruments, total_results }, _, offset) {
          const next = offset + instruments.length;
          // Where nobody says how many there are, a full page has another after it.
          const isLast = instruments.length < PAGE_SIZE || next === total_results;
          return isLast ? undefined : next;
        },
      },
      query: ({ queryArg, pageParam: offset }) => ({
        url: instrumentUrl(INSTRUMENT_PATHS.SEARCH),
        params: { ...queryArg, offset, limit: PAGE_SIZE },
      }),
      transformResponse: fillIn<InstrumentPage>({ instruments: [] }),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    getInstrumentSearchMetadata: build.query<InstrumentSearchMetadata, void>({
      query: () => instrumentUrl(INSTRUMENT_PATHS.METADATA),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    getTopMovers: build.query<TopMovers, void>({
      query: () => instrumentUrl(INSTRUMENT_PATHS.TOP_MOVERS),
      extraOptions: { showErrorModal: false },
      providesTags: [HALDEN_MARKET_DATA_TAG],
    }),

    /** What the brokerage keeps of the customer. */
    getAccountUser: build.query<InvestAccountUser, void>({
      query: () => userUrl,
      providesTags: [INVEST_PROFILE_ACCOUNT_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    updateProfileUser: build.mutation<InvestAccountUser, Partial<InvestAccountUser>>({
      query: (body) => ({
        url: userUrl,
        method: 'PATCH',
        body,
        headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
      }),
      extraOptions,
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const reply = await queryFulfilled.catch(() => undefined);
        if (!reply) return;
        dispatch(
          investApi.util.updateQueryData('getAccountUser', undefined, (user) => {
            Object.assign(user, reply.data);
          }),
        );
      },
    }),
  }),
});

export const {
  useGetInvestUserPortfolioQuery,
  useGetInvestStatementsQuery,
  useGetInvestTaxDocumentsQuery,
  useGetInvestInstrumentQuery,
  useSearchInstrumentsInfiniteQuery,
  useGetInstrumentSearchMetadataQuery,
  useGetTopMoversQuery,
  useGetAccountUserQuery,
  useUpdateProfileUserMutation,
} = investApi;

const selectReply = investApi.endpoints.getAccountUser.select();

/** The cached record; it never asks for one. */
export const selectInvestUser = (state: RootState): InvestAccountUser | undefined =>
  selectReply(state).data;
