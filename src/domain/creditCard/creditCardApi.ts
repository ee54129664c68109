/*
 * Adds the card account's queries and commands to the shared API and hands out their hooks.
 * Queries cache what they read under tags; commands list the tags they affect in touches, and most
 * bring an isDone that reads the account, the cards or the transactions again to see whether the
 * change has come about. Freezing and autopay also edit the cached replies directly, so that
 * screens needn't wait for the next read. Activating through the vault and renewing the number
 * leave the sending to sendThroughVault and supply just these rules.
 */
import { subDays } from 'date-fns/subDays';
import { readMember } from '@/core/api/apiErrorPredicates';
import {
  type ApiRequest,
  type ApiStore,
  type CommandRules,
  readNow,
} from '@/core/api/baseQuery/commands';
import {
  ASKED_ONCE,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG,
  HALDEN_CREDIT_CARD_CARDS_CACHE_TAG,
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
  HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { pageAfter } from '@/core/api/pageAfter';
import { sendThroughVault, type VaultSubmission } from '@/core/cardData/sendThroughVault';
import { toDateFormat } from '@/core/dates/formatDate';
import { describeError } from '@/core/errors/describeError';
import { baseLogger } from '@/core/logger/baseLogger';
import type { AppDispatch } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/banking/commands/strings';
import {
  type ActivationCode,
  type AutopayType,
  CREDIT_CARD_BASE_URL,
  CREDIT_CARD_PATHS,
  type CreditCardAccountReply,
  type CreditCardAutopay,
  type CreditCardCard,
  type CreditCardPayment,
  type CreditCardProfileReply,
  type CreditCardSearch,
  type CreditCardShippingStatus,
  type CreditCardSpendingInsights,
  type CreditCardsReply,
  type CreditCardTransactionsPage,
  type GrovanePlusLink,
} from './endpoints';

type Account = { account_id: string };
type Card = Account & { card_id: string };

/**
 * Puts the ids into a path from CREDIT_CARD_PATHS. They are encoded, so a slash in one can't add a
 * segment: account "a/1" turns "/accounts/:accountId/cards" into
 * "/credit-card/v1/accounts/a%2F1/cards". A path with :cardId needs a Card; for the others the
 * default is never used.
 */
const urlOf = (path: string, { account_id, card_id = '' }: Account & Partial<Card>) =>
  `/${CREDIT_CARD_BASE_URL}${path
    .replace(':accountId', encodeURIComponent(account_id))
    .replace(':cardId', encodeURIComponent(card_id))}`;

/** The screens that show the card say themselves what they can't show. */
const extraOptions = { showErrorModal: false };

const logger = baseLogger.extend('Credit Card');
/** Of what `queryFulfilled` rejects with, which wraps the error itself. */
const logRejection = (message: string, rejection: unknown) =>
  logger.error(`${message}: ${describeError(readMember(rejection, 'error'))}`);

/** Shows the card's figures, what was paid to it, and how. */
const ACCOUNT = [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG] as const;
/** What pays has its money back with it. */
const PAID = [
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_FINANCIAL_DEVICES_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
] as const;
/** The wallet pays with the card too. */
const CARDS = [HALDEN_CREDIT_CARD_CARDS_CACHE_TAG, HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG] as const;

/**
 * Finds the card in a list from readNow, and gives undefined when the list doesn't have it, which
 * each caller has to interpret. It uses haldenOnboardingApi, declared further down; that works
 * because the function runs only when a command does, long after the module was evaluated.
 */
async function readCard(
  { account_id, card_id }: Card,
  store: ApiStore,
): Promise<CreditCardCard | undefined> {
  const { getCreditCards } = haldenOnboardingApi.endpoints;
  const { cards } = await readNow(store, getCreditCards, { account_id });
  return cards.find(({ cc_card_id }) => cc_card_id === card_id);
}

/**
 * The endpoints take submit off the arguments first, so that what remains is a plain Card for
 * readCard.
 */
type ThroughVault = Card & { submit: VaultSubmission };

/** Closes a card, for which the customer gets another one. What is said of a failure hangs on the reason. */
const replaceCommand = (path: string) => ({
  query: (card: Card): ApiRequest => ({
    url: urlOf(path, card),
    method: 'POST',
    touches: CARDS,
    // A closed card is expected to leave the list, so here not finding it is the success.
    isDone: async (store) => (await readCard(card, store)) === undefined,
    thing: () => templateTs1('commandThingCard'),
  }),
  extraOptions,
});

type Request = { dispatch: AppDispatch; queryFulfilled: Promise<unknown> };

/**
 * Edits the cached list in place, which Immer turns into a new state. The entry is found by its
 * argument, so this must be the same { account_id } that the query was called with. Without a
 * cached list, or without the card in it, nothing changes.
 */
const showFrozen = (dispatch: AppDispatch, { account_id, card_id }: Card, isFrozen: boolean) =>
  dispatch(
    haldenOnboardingApi.util.updateQueryData('getCreditCards', { account_id }, ({ cards }) => {
      const card = cards.find(({ cc_card_id }) => cc_card_id === card_id);
      if (card) card.frozen = isFrozen;
    }),
  );

/** Shows the card frozen or not before the answer is there, and takes it back when it failed. */
const freezeCommand = (path: string, frozen: boolean) => ({
  query: (card: Card): ApiRequest => ({
    url: urlOf(path, card),
    method: 'POST',
    touches: CARDS,
    async isDone(store, hasYes) {
      const known = await readCard(card, store);
      // A false frozen may be left out of the reply, hence Boolean: after unfreezing, a card
      // without the field gives false === false and counts as done. A card that isn't in the list
      // counts as not done, whichever way the switch goes.
      const isDone = known !== undefined && Boolean(known.frozen) === frozen;
      // The card's record follows a moment later, and must not move the switch back meanwhile.
      if (hasYes && !isDone) showFrozen(store.dispatch, card, frozen);
      return isDone;
    },
    mustShow: true,
    thing: () => templateTs1('commandThingCard'),
  }),
  extraOptions: { errorModalProduct: 'CreditCard' as const },
  // Starts along with the request, so the switch moves at once. The await is what brings a
  // rejection into the catch; without it, the switch would stay where a failed command had put it.
  async onQueryStarted(card: Card, { dispatch, queryFulfilled }: Request) {
    showFrozen(dispatch, card, frozen);
    try {
      await queryFulfilled;
    } catch (error) {
      logRejection(`Error ${frozen ? '' : 'un'}freezing credit card`, error);
      // Sets the opposite value instead of undoing the first patch, as isDone may have patched or
      // reread the list since. A failed freeze thus ends at false.
      showFrozen(dispatch, card, !frozen);
    }
  },
});

async function readAccount(
  account: Account,
  store: ApiStore,
): Promise<CreditCardAccountReply['account']> {
  const { getCreditCardAccount } = haldenOnboardingApi.endpoints;
  return (await readNow(store, getCreditCardAccount, account)).account;
}

const readAutopay = (account: Account, store: ApiStore): Promise<CreditCardAutopay> =>
  readNow(store, haldenOnboardingApi.endpoints.getAccountAutopay, account);

/** Whether a payment is gone from the days since then; a list that goes on tells nothing. */
async function isGone(
  payment: { id: string; date: string },
  account: Account,
  store: ApiStore,
): Promise<boolean> {
  // The search has no end date, so a payment that got a later day than the one given is still
  // found.
  const { searchCreditCardTransactions } = haldenOnboardingApi.endpoints;
  // The bank's day may have begun after the phone's.
  const start_date = toDateFormat(subDays(payment.date, 1), 'ln_year_ln_month_ln_day');
  const { pages } = await readNow(store, searchCreditCardTransactions, { ...account, start_date });
  // A page with next_cursor makes the answer false even if the payment isn't on it, as it may be
  // on a page that wasn't read. An empty list without a cursor makes it true.
  return pages.every(
    ({ next_cursor, transactions }) =>
      !next_cursor && transactions.every(({ transaction_id }) => transaction_id !== payment.id),
  );
}

/** What is shown at once of autopay, before the account is read anew. */
const showAutopay = (dispatch: AppDispatch, account_id: string, isEnrolled: boolean) =>
  dispatch(
    haldenOnboardingApi.util.updateQueryData(
      'getCreditCardAccount',
      { account_id },
      ({ account }) => {
        // Changes the flag alone and leaves the other figures as they were last read. If the
        // account isn't cached, this isn't run at all.
        account.is_autopay_enrolled = isEnrolled;
      },
    ),
  );

/**
 * Shared by the latest transactions and the search; isGone walks through the list without checking
 * that there is one.
 */
const withTransactions = fillIn<CreditCardTransactionsPage>({ transactions: [] });

/**
 * Both ways of activating use these rules, so a change here affects the code from the letter as
 * well as the vault.
 */
const activationOf = (card: Card): CommandRules => ({
  touches: [...CARDS, ...ACCOUNT, HALDEN_REWARDS_CAMPAIGNS_TAG],
  // Compared with true, because active may be missing and so may the card; neither means that it
  // was activated.
  isDone: async (store: ApiStore) => (await readCard(card, store))?.active === true,
});

/**
 * Injecting extends vantuHaldenApi instead of making a second API, so cache and tags are shared
 * with its other endpoints. An endpoint name that is already taken there isn't replaced, so names
 * have to be unique across all that inject into it.
 */
export const haldenOnboardingApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditCardAccount: build.query<CreditCardAccountReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.ACCOUNT, args),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardAccountOsnProfile: build.query<CreditCardProfileReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.PROFILE, args),
      // A new card goes to the customer's address.
      providesTags: [BANKING_USER_CACHE_TAG],
      extraOptions,
    }),
    /** Asked for when the chat opens, as a token lives only minutes. */
    getOSNAccessToken: build.query<{ token: string }, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.ISSUER_TOKEN, args),
      keepUnusedDataFor: 0,
      extraOptions,
      providesTags: ASKED_ONCE,
    }),

    getCreditCards: build.query<CreditCardsReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.CARDS, args),
      transformResponse: fillIn<CreditCardsReply>({ cards: [] }),
      providesTags: [HALDEN_CREDIT_CARD_CARDS_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardShippingStatus: build.query<CreditCardShippingStatus, Card>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.SHIPPING, args),
      providesTags: [HALDEN_CREDIT_CARD_CARDS_CACHE_TAG],
      extraOptions,
    }),
    freezeCreditCard: build.mutation<void, Card>(freezeCommand(CREDIT_CARD_PATHS.FREEZE, true)),
    unfreezeCreditCard: build.mutation<void, Card>(
      freezeCommand(CREDIT_CARD_PATHS.UNFREEZE, false),
    ),
    replaceCard: build.mutation<void, Card>(replaceCommand(CREDIT_CARD_PATHS.REPLACE)),
    reportCardLost: build.mutation<void, Card>(replaceCommand(CREDIT_CARD_PATHS.REPORT_LOST)),
    reportCardStolen: build.mutation<void, Card>(replaceCommand(CREDIT_CARD_PATHS.REPORT_STOLEN)),

    /** Activating a card may also be one of a campaign's steps. */
    activateCreditCard: build.mutation<unknown, ThroughVault>({
      // A queryFn, not a query, because the vault call does the sending and gives the result
      // itself.
      queryFn: ({ submit, ...card }, api) => sendThroughVault(activationOf(card), api, submit),
    }),
    activateCreditCardByCode: build.mutation<void, Card & ActivationCode>({
      // The code goes into the body and the ids into the path; activationOf adds the rules to the
      // same request.
      query: ({ activation_code, ...card }) => ({
        url: urlOf(CREDIT_CARD_PATHS.ACTIVATE, card),
        method: 'POST',
        body: { activation_code },
        ...activationOf(card),
      }),
      extraOptions,
    }),
    /** Gives the virtual card another number; the last four digits are those that it has now. */
    renewCreditCardNumber: build.mutation<unknown, ThroughVault & { lastFour?: string }>({
      queryFn: ({ submit, lastFour, ...card }, api) =>
        sendThroughVault(
          {
            touches: CARDS,
            // The card is looked up by the same id, so a new number shows only in its last digits:
            // with 1234 handed in, a card that now reads 5678 is done, and one that still reads
            // 1234 isn't. When the caller doesn't know the old digits there is nothing to compare,
            // and hasYes decides.
            isDone: async (store, hasYes) =>
              lastFour === undefined
                ? hasYes
                : (await readCard(card, store))?.card_last_4 !== lastFour,
          },
          api,
          submit,
        ),
    }),

    /** The latest ones; the rest is read by the search. */
    getCreditCardTransactions: build.query<
      CreditCardTransactionsPage,
      Account & { cursor?: string }
    >({
      query: ({ cursor, ...account }) => ({
        url: urlOf(CREDIT_CARD_PATHS.TRANSACTIONS, account),
        params: { cursor },
      }),
      transformResponse: withTransactions,
      providesTags: [HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG],
      extraOptions,
    }),
    /** Without a filter, all of them. Whoever comes back starts over from the first page. */
    searchCreditCardTransactions: build.infiniteQuery<
      CreditCardTransactionsPage,
      Account & CreditCardSearch,
      string
    >({
      infiniteQueryOptions: {
        initialPageParam: '',
        getNextPageParam: pageAfter(({ next_cursor }) => next_cursor),
      },
      // Splits the argument: the account goes into the path, everything else into the parameters.
      // Categories are joined, so ["Food", "Travel"] is sent as "Food,Travel", and a missing list
      // stays undefined. The first page has no cursor to send, so a falsy pageParam becomes
      // undefined.
      query: ({ queryArg: { account_id, category, ...filters }, pageParam }) => ({
        url: urlOf(CREDIT_CARD_PATHS.SEARCH, { account_id }),
        params: { ...filters, category: category?.join(), cursor: pageParam || undefined },
      }),
      transformResponse: withTransactions,
      keepUnusedDataFor: 0,
      providesTags: [HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardTransactionsMerchants: build.query<{ merchants: string[] }, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.MERCHANTS, args),
      extraOptions,
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
    }),
    getCreditCardInsights: build.query<
      CreditCardSpendingInsights,
      Account & { start_date: string; end_date: string }
    >({
      query: ({ account_id, ...params }) => ({
        url: urlOf(CREDIT_CARD_PATHS.INSIGHTS, { account_id }),
        params,
      }),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),

    getAccountAutopay: build.query<CreditCardAutopay, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.AUTOPAY, args),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getAutopayEligibility: build.query<{ is_eligible: boolean }, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.AUTOPAY_ELIGIBILITY, args),
      extraOptions,
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
    }),
    setUpAutopay: build.mutation<
      CreditCardAutopay,
      Account & { financial_device_id: string; autopay_type: AutopayType; amount?: number }
    >({
      query: ({ account_id, ...body }) => ({
        url: urlOf(CREDIT_CARD_PATHS.AUTOPAY, { account_id }),
        method: 'PUT',
        body,
        touches: ACCOUNT,
        isDone: async (store) => {
          // Once the account says that it's on, pages look for the record.
          const reply = await readAutopay({ account_id }, store);
          // An earlier setup may still be on record, so having a record isn't enough: it must
          // match the request in all three fields. A custom amount changed from 50 to 80 isn't
          // done while the record says 50, and a request without an amount needs a record without
          // one.
          const isAsAsked =
            reply.financial_device_id === body.financial_device_id &&
            reply.autopay_type === body.autopay_type &&
            reply.amount === body.amount;
          // The account is read only when the record matches, which spares a request while it
          // doesn't.
          const isOn = isAsAsked && (await readAccount({ account_id }, store)).is_autopay_enrolled;
          // Hands back the record along with the yes, as this mutation's result is a
          // CreditCardAutopay.
          return isOn === true && { reply };
        },
      }),
      extraOptions,
      // Unlike freezing, nothing is shown before the answer is there, so a failure has nothing to
      // take back and is only logged.
      async onQueryStarted({ account_id }, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          // An upsert creates the entry when autopay was never read before, where updateQueryData
          // would do nothing. It returns a promise that isn't waited for, hence the void.
          void dispatch(
            haldenOnboardingApi.util.upsertQueryData('getAccountAutopay', { account_id }, data),
          );
          showAutopay(dispatch, account_id, true);
        } catch (error) {
          logRejection('Error setting up autopay', error);
        }
      },
    }),
    unenrollAutopay: build.mutation<void, Account>({
      query: (account) => ({
        url: urlOf(CREDIT_CARD_PATHS.AUTOPAY, account),
        method: 'DELETE',
        touches: ACCOUNT,
        // A missing flag counts as off, just like false.
        isDone: async (store) => !(await readAccount(account, store)).is_autopay_enrolled,
        mustShow: true,
        thing: () => templateTs1('commandThingAutopay'),
      }),
      extraOptions: { errorModalProduct: 'CreditCard' },
      async onQueryStarted({ account_id }, { dispatch, queryFulfilled }) {
        try {
          await queryFulfilled;
          // Only the account's flag is changed here; the cached autopay record stays until it is
          // read again.
          showAutopay(dispatch, account_id, false);
        } catch (error) {
          logRejection('Error unenrolling autopay', error);
        }
      },
    }),

    creditCardMakeAPayment: build.mutation<void, { accountId: string; payment: CreditCardPayment }>(
      {
        // There is no isDone: a payment is sent without an id of its own, so a later read couldn't
        // tell it from another one of the same amount.
        query: ({ accountId, payment }) => ({
          url: urlOf(CREDIT_CARD_PATHS.PAYMENTS, { account_id: accountId }),
          method: 'POST',
          body: payment,
          touches: ACCOUNT,
        }),
        extraOptions,
      },
    ),
    creditCardCancelPayment: build.mutation<
      void,
      { accountId: string; paymentId: string; date?: string }
    >({
      // urlOf knows only the account and the card, so :paymentId is still in its result and is
      // filled in afterwards. An account id can't get in the way, as encoding turns its colons
      // into %3A.
      query: ({ accountId, paymentId, date }) => ({
        url: urlOf(CREDIT_CARD_PATHS.PAYMENT, { account_id: accountId }).replace(
          ':paymentId',
          encodeURIComponent(paymentId),
        ),
        method: 'DELETE',
        touches: PAID,
        // Without the payment's date there is no day to search from, so hasYes has to do. With it,
        // the payment must be gone from the transactions.
        isDone: async (store, hasYes) =>
          date === undefined
            ? hasYes
            : isGone({ id: paymentId, date }, { account_id: accountId }, store),
      }),
      extraOptions,
    }),
    /** Ties the customer's membership to the card, which then earns more. */
    linkGrovanePlus: build.mutation<void, Account & GrovanePlusLink>({
      query: ({ account_id, ...body }) => ({
        url: urlOf(CREDIT_CARD_PATHS.GROVANE_PLUS, { account_id }),
        method: 'POST',
        body,
        touches: ACCOUNT,
        // The flag may be missing from the account, which means that no membership is linked yet.
        isDone: async (store) =>
          (await readAccount({ account_id }, store)).has_linked_grovane_account === true,
      }),
      extraOptions,
    }),
  }),
});

/**
 * RTK Query derives these names from the endpoints' names, so renaming an endpoint renames its
 * hook here and wherever it is imported.
 */
export const {
  useGetCreditCardAccountQuery,
  useGetCreditCardAccountOsnProfileQuery,
  useLazyGetOSNAccessTokenQuery,
  useGetCreditCardsQuery,
  useGetCreditCardShippingStatusQuery,
  useFreezeCreditCardMutation,
  useUnfreezeCreditCardMutation,
  useReplaceCardMutation,
  useReportCardLostMutation,
  useReportCardStolenMutation,
  useActivateCreditCardMutation,
  useActivateCreditCardByCodeMutation,
  useRenewCreditCardNumberMutation,
  useGetCreditCardTransactionsQuery,
  useSearchCreditCardTransactionsInfiniteQuery,
  useGetCreditCardTransactionsMerchantsQuery,
  useGetCreditCardInsightsQuery,
  useGetAccountAutopayQuery,
  useGetAutopayEligibilityQuery,
  useSetUpAutopayMutation,
  useUnenrollAutopayMutation,
  useCreditCardCancelPaymentMutation,
  useLinkGrovanePlusMutation,
} = haldenOnboardingApi;
