/*
 * Reads a credit builder application and its loan agreement, and adds the commands that apply,
 * answer a fraud alert, accept, link a bank account and report that information was seen. The
 * query keeps the application in the cache, where the selectors find the current id, while
 * readCreditBuilderApplication serves the `isDone` checks. These judge by what has changed:
 * another id after applying, a state other than Approved after accepting, a new bank after
 * linking.
 */
import { isNotFound } from '@/core/api/apiErrorPredicates';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  ASKED_ONCE,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ONBOARDING_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { banks, findNewBank } from '@/domain/banking/commands/linkedAccountCommands';
import { onboardingCommandsOf } from '@/domain/onboarding/onboardingCommandsOf';
import {
  type CreditBuilderApplication,
  CreditBuilderState,
  CREDIT_BUILDER_APPLICATION_PATHS as PATHS,
} from './endpoints';
import './strings';

/**
 * It has no credit_builder_id, so selectCreditBuilderId gives undefined for it, the same as before
 * anything is loaded.
 */
const NOT_APPLIED: CreditBuilderApplication = { state: CreditBuilderState.NonExistent };

/** What is known of the customer's application. */
const queries = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditBuilderApplication: build.query<CreditBuilderApplication, { userId: string }>({
      // A queryFn, unlike a plain query, can let a not-found answer succeed: it carries no data
      // and ends as NOT_APPLIED, as an empty answer does. Other errors are passed on, so a failed
      // request isn't taken for a customer who never applied.
      async queryFn({ userId }, _api, _options, send) {
        const url = `/${ONBOARDING_BASE_URL}${PATHS.LATEST}`;
        const { data, error } = await send({ url, params: { user_id: userId } });
        if (error && !isNotFound(error)) return { error };
        // The back end may have no record of who never applied.
        return { data: (data as CreditBuilderApplication | null | undefined) ?? NOT_APPLIED };
      },
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    getCreditBuilderTil: build.query<{ url: string }, { credit_builder_id: string }>({
      // The id is encoded before it takes the place of `:creditBuilderId`, so it stays one path
      // segment and has no $ that replace would read as a pattern.
      query: ({ credit_builder_id }) =>
        `/${ONBOARDING_BASE_URL}${PATHS.TIL.replace(':creditBuilderId', encodeURIComponent(credit_builder_id))}`,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetCreditBuilderApplicationQuery,
  useLazyGetCreditBuilderApplicationQuery,
  useGetCreditBuilderTilQuery,
} = queries;
const { getCreditBuilderApplication } = queries.endpoints;

/**
 * Undefined until the query has loaded for this user; NOT_APPLIED once it is known that there is
 * no application. The argument must equal the one the query was started with, as the cache key is
 * made from it.
 */
export const selectCreditBuilderApplication = (state: RootState) =>
  getCreditBuilderApplication.select({ userId: selectUserId(state) })(state).data;

/** The id of the current application. */
export const selectCreditBuilderId = (state: RootState) =>
  selectCreditBuilderApplication(state)?.credit_builder_id;

/** What the back end tells of it at this moment. */
export const readCreditBuilderApplication = (store: ApiStore) =>
  readNow(store, getCreditBuilderApplication, { userId: selectUserId(store.getState()) });

/** An application is accepted, even if nobody heard of it: then it has left this state. */
const isAccepted = async (_: unknown, store: ApiStore) =>
  (await readCreditBuilderApplication(store)).state !== CreditBuilderState.Approved;

const application = {
  errorModalProduct: 'CreditBuilder' as const,
  // A function, so the text is looked up when it is called and not while the module loads.
  thing: () => templateTs1('commandThingCreditBuilder'),
};

/** All that changes an application. */
export const creditBuilderApplicationCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = onboardingCommandsOf(build);
    return {
      creditBuilderCommandApply: command('CB_APPLY', {
        ...application,
        showErrorModal: true,
        // Until the new application shows, one that was declined before would pass for it on the next page.
        touches: [],
        async isDone(_, store) {
          // Taken before the await, as the read may put the new application into the store, and
          // both ids would then be equal. With `a` here, `b` from the back end is new and becomes
          // the reply; `a` again, or no id at all, isn't done yet.
          const before = selectCreditBuilderId(store.getState());
          const { credit_builder_id } = await readCreditBuilderApplication(store);
          const isNew = credit_builder_id !== undefined && credit_builder_id !== before;
          return isNew && { reply: { credit_builder_id } };
        },
      }),
      creditBuilderCommandAckFacta: command('CB_ACKNOWLEDGE_FACTA', {
        ...application,
        showErrorModal: true,
        // The application may stay as it is for a while.
        hasKey: true,
      }),
      creditBuilderCommandAcceptCBApplication: command('CB_ACCEPT', {
        touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
        // The ids held at the time of the call become a list, `a,b` giving two entries.
        opens: (_, store) => ({
          product: 'vantu_credit_builder',
          heldBefore: selectCreditBuilderIds(store.getState())?.split(','),
        }),
        mustShow: true,
        isDone: isAccepted,
      }),
      creditBuilderCommandlinkPlaidAccount: command('CB_LINK_PLAID_ACCOUNT', {
        ...banks,
        errorModalProduct: 'CreditBuilder',
        showErrorModal: true,
        async isDone(_, store) {
          const bank = await findNewBank(store);
          return bank !== undefined && { reply: { linked_account: bank } };
        },
      }),
      creditBuilderCommandTrackSawInfo: command('TRACK_USER_SAW_CREDIT_BUILDER_INFORMATION', {
        // Spreading copies the metadata, and undefined metadata becomes an empty object.
        bodyOf: ({ metadata }) => ({ metadata: { ...metadata } }),
      }),
    };
  },
});

export const {
  useCreditBuilderCommandApplyMutation,
  useCreditBuilderCommandAckFactaMutation,
  useCreditBuilderCommandAcceptCBApplicationMutation,
  useCreditBuilderCommandlinkPlaidAccountMutation,
  useCreditBuilderCommandTrackSawInfoMutation,
} = creditBuilderApplicationCommands;

/** The address of the loan agreement; absent until it is loaded. */
export function useTilLink() {
  const credit_builder_id = useAppSelector(selectCreditBuilderId) ?? '';
  // Skipped without an id, as the path can't be filled in; the query starts once the application
  // in the store has one.
  const { data, ...query } = useGetCreditBuilderTilQuery(
    { credit_builder_id },
    { skip: !credit_builder_id },
  );
  return { ...query, tilLink: data?.url };
}
