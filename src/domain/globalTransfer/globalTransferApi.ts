/*
 * Adds the endpoints for sending money abroad to the shared vantuApi and exports hooks for most of
 * them. Lists and limits are plain reads under the banking base URL, while quotes and changes go
 * out as commands, either through the helpers of bankingCommandsOf or as a POST written out here.
 * The tags part the reads in two: those marked ASKED_ONCE, and those which share the tag of
 * pockets and transactions because they change with each transfer. Whether a cancellation or a new
 * profile took effect is judged by reading the account or the profile.
 */
import { subDays } from 'date-fns/subDays';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  ASKED_ONCE,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_START_GLOBAL_TRANSFER_CACHE_TAG,
  COMMAND,
  POST,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingApi } from '@/domain/banking/bankingApi';
import type { BankingArguments } from '@/domain/banking/commands/bankingCommands';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import type { TransactionDetailsArgs } from '@/domain/transactions/transactionDetails';
import { awaitProfile } from './awaitProfile';
import {
  type EnumerationItem,
  type GlobalTransferCountriesReply,
  type GlobalTransferCountryMetadata,
  type GlobalTransferCurrency,
  type GlobalTransferDepositFieldsReply,
  type GlobalTransferDepositFieldsRequest,
  type GlobalTransferDiligenceReply,
  type GlobalTransferHistoryReply,
  type GlobalTransferQuoteReply,
  type GlobalTransferQuoteRequest,
  type GlobalTransferSendLimits,
  type GlobalTransferShortcutsReply,
  GLOBAL_TRANSFER_PATHS as PATHS,
} from './endpoints';

/**
 * Puts no slash between base and path, so each path handed in must bring its own, as the command
 * path below does.
 */
const at = (path: string) => `/${BANKING_BASE_URL}${path}`;

/** The screens say themselves what is missing, and what it means for the transfer. */
const extraOptions = { showErrorModal: false };
/** What changes with each transfer is read anew with the pockets. */
const providesTags: (typeof BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG)[] = [
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
];

/**
 * The names are those of the query string, since the history endpoint passes this object on as its
 * params unchanged.
 */
type HistoryPeriod = { user_id: string; start_date: string; end_date: string };

/**
 * Leaving out the time of day keeps the history's argument the same all day. RTK Query keys its
 * cache by the argument, so a timestamp in it would make each render of a hook using lastDays ask
 * anew.
 */
const toDay = (date: Date) => toDateFormat(date, 'ln_year_ln_month_ln_day');

/** The argument for the history of so many days up to now. */
export const lastDays = (user_id: string, days: number): HistoryPeriod => ({
  user_id,
  start_date: toDay(subDays(currentDate(), days)),
  end_date: toDay(currentDate()),
});

/**
 * One argument with two uses: the command's own fields are sent, while the transaction is kept out
 * of the body and serves to look up the outcome.
 */
type Cancellation = BankingArguments<'CANCEL_GLOBAL_TRANSFER'> & {
  /** The transfer as the account's activity has it, which tells what became of it. */
  transaction: Omit<TransactionDetailsArgs, 'userId'>;
};

/**
 * Asks the account's record of the transaction, not the command's reply. A record without transfer
 * details counts as not canceled, as does any status but CANCELED.
 */
async function isCanceled(store: ApiStore, transaction: Cancellation['transaction']) {
  const { getBankingTransactionsTrnIdSeqNbr } = bankingApi.endpoints;
  // Cancellation leaves userId out of its transaction, so the user is taken from the store at the
  // moment of asking.
  const key = { ...transaction, userId: selectUserId(store.getState()) };
  const { global_transfer_details } = await readNow(store, getBankingTransactionsTrnIdSeqNbr, key);
  return global_transfer_details?.status === 'CANCELED';
}

/**
 * With overrideExisting off, a name that vantuApi already has keeps its earlier definition, so
 * every endpoint added here needs a name that is new to the shared api.
 */
export const globalTransferApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => {
    const { command, transfer } = bankingCommandsOf(build);
    return {
      getGlobalTransferCountries: build.query<GlobalTransferCountriesReply, { userId: string }>({
        query: ({ userId }) => ({ url: at(PATHS.COUNTRIES), params: { user_id: userId } }),
        extraOptions,
        providesTags: ASKED_ONCE,
      }),
      getGlobalTransferCountriesMetadata: build.query<
        GlobalTransferCountryMetadata,
        { countryCode: string }
      >({
        // The code becomes part of the path, where a slash or question mark would change the
        // address, so it is encoded. That also turns "$" into "%24", which replace could otherwise
        // read as a pattern of its own.
        query: ({ countryCode }) =>
          at(PATHS.COUNTRY_METADATA.replace(':countryCode', encodeURIComponent(countryCode))),
        extraOptions,
        providesTags: ASKED_ONCE,
      }),
      getGlobalTransferCurrencies: build.query<{ currencies?: GlobalTransferCurrency[] }, void>({
        query: () => at(PATHS.CURRENCIES),
        extraOptions,
        providesTags: ASKED_ONCE,
      }),
      getGlobalTransferAccountDepositFields: build.query<
        GlobalTransferDepositFieldsReply,
        GlobalTransferDepositFieldsRequest
      >({
        query: (params) => ({ url: at(PATHS.DEPOSIT_FIELDS), params }),
        extraOptions,
        providesTags: ASKED_ONCE,
      }),
      getGlobalTransferDiligenceEnumerations: build.query<
        GlobalTransferDiligenceReply,
        { global_transfer_id: string }
      >({
        query: (params) => ({ url: at(PATHS.DILIGENCE), params }),
        extraOptions,
        providesTags: ASKED_ONCE,
      }),
      getGlobalTransferCancellationEnumerations: build.query<{ reasons?: EnumerationItem[] }, void>(
        {
          query: () => at(PATHS.CANCELLATION_REASONS),
          extraOptions,
          providesTags: ASKED_ONCE,
        },
      ),
      getGlobalTransferShortcuts: build.query<GlobalTransferShortcutsReply, { userId: string }>({
        query: ({ userId }) => ({ url: at(PATHS.SHORTCUTS), params: { user_id: userId } }),
        extraOptions,
        providesTags,
      }),
      getGlobalTransactionHistory: build.query<GlobalTransferHistoryReply, HistoryPeriod>({
        query: (params) => ({ url: at(PATHS.HISTORY), params }),
        extraOptions,
        providesTags,
      }),
      getUserGlobalTransferSendLimits: build.query<GlobalTransferSendLimits, { userId: string }>({
        query: ({ userId }) => ({ url: at(PATHS.LIMITS), params: { user_id: userId } }),
        extraOptions,
        providesTags,
      }),

      /** A quote. It moves nothing, so it is read and kept like any other list. */
      startGlobalTransfer: build.query<GlobalTransferQuoteReply, GlobalTransferQuoteRequest>({
        // The whole request is the cache key: the same quote asked for again can come from the
        // cache, and a change in any field makes a new entry. Its own tag lets quotes be made
        // stale without touching pockets and transactions.
        query: (quote) => ({
          url: at(`/${COMMAND}`),
          method: POST,
          body: { command_name: 'START_GLOBAL_TRANSFER', ...quote },
        }),
        extraOptions,
        providesTags: [BANKING_START_GLOBAL_TRANSFER_CACHE_TAG],
      }),
      updateGlobalTransfer: command('UPDATE_GLOBAL_TRANSFER', {
        hasKey: true,
        showErrorModal: false,
      }),
      completeGlobalTransfer: transfer('COMPLETE_GLOBAL_TRANSFER'),
      globalTransferCreateConsumerProfile: command('GLOBAL_TRANSFER_CREATE_CONSUMER_PROFILE', {
        showErrorModal: false,
        // The first argument is ignored, as the answer comes from awaitProfile alone. The
        // onboarding hook calls the same function after the command, there without a second
        // argument.
        isDone: (_, store) => awaitProfile(store, 1),
        mustShow: true,
      }),
      cancelGlobalTransfer: build.mutation<void, Cancellation>({
        // The rest pattern takes transaction off before the body is built, while isDone below
        // still holds it, so each cancellation asks about its own transaction.
        query: ({ transaction, ...cancellation }) => ({
          url: at(`/${COMMAND}`),
          method: POST,
          body: { command_name: 'CANCEL_GLOBAL_TRANSFER', ...cancellation },
          touches: providesTags,
          movesMoney: true,
          isDone: (store) => isCanceled(store, transaction),
        }),
        extraOptions,
      }),
    };
  },
});

/**
 * The currencies and completeGlobalTransfer have no hook in this list; they can be reached through
 * globalTransferApi.endpoints.
 */
export const {
  useGetGlobalTransferCountriesQuery,
  useGetGlobalTransferCountriesMetadataQuery,
  useGetGlobalTransferAccountDepositFieldsQuery,
  useGetGlobalTransferDiligenceEnumerationsQuery,
  useGetGlobalTransferCancellationEnumerationsQuery,
  useGetGlobalTransferShortcutsQuery,
  useGetGlobalTransactionHistoryQuery,
  useGetUserGlobalTransferSendLimitsQuery,
  useStartGlobalTransferQuery,
  useUpdateGlobalTransferMutation,
  useGlobalTransferCreateConsumerProfileMutation,
  useCancelGlobalTransferMutation,
} = globalTransferApi;
