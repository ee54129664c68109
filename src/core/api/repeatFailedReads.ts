import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { type AppDispatch, apiFamilies, customersFamilies } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { hasMorePages, QUIETLY } from '@/core/store/quietReads';
import type { RootState } from '@/core/store/rootReducer';
import { hasNoAnswer } from './apiErrorPredicates';
import { askFrom, NOBODY } from './baseQuery/awaitedRequests';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  BANKING_DOCUMENTS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_START_GLOBAL_TRANSFER_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  BANKING_USER_CONTACTS_CACHE_TAG,
  CREDIT_INSIGHTS_CACHE_TAG,
  DDA_PARTNER_BANK_CACHE_TAG,
  DEFAULT_L1_CACHE_DURATION,
  ENROLLMENTS_CACHE_TAG,
  ONBOARDING_CONSENT_CACHE_TAG,
  USER_CHECKLIST_CACHE_TAG,
} from './constants/generalConstants';
import {
  HALDEN_CREDIT_SCORE_APPLICATIONS_CACHE_TAG,
  HALDEN_CRYPTO_APPLICATION_CACHE_TAG,
  HALDEN_ENROLLMENTS_CACHE_TAG,
  HALDEN_MILESTONES,
  HALDEN_OFFERS_TAG,
  HALDEN_WIRELESS_CACHE_TAG,
  INVEST_BENEFICIARIES_CACHE_TAG,
  INVEST_PROFILE_ACCOUNT_CACHE_TAG,
  INVEST_STATEMENTS_CACHE_TAG,
  INVEST_TRUSTED_CONTACT_CACHE_TAG,
} from './constants/haldenConstants';

type Endpoint = {
  initiate: (
    args: unknown,
    options: { subscribe: false; forceRefetch: true | number; refetchCachedPages?: true },
  ) => ThunkAction<unknown, RootState, unknown, UnknownAction>;
};

/**
 * Asks again for everything that couldn't be read and that some screen still uses. Whatever fails once
 * more says so in its place.
 */
export const repeatFailedReads =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const repeats: unknown[] = [];
    for (const { util, endpoints } of apiFamilies) {
      const uses = dispatch(util.getMiddlewareState());
      for (const read of util.selectAllQueryEntries(getState() as never)) {
        if (read.status !== 'rejected' || !uses?.getSubscriptionCount(read.queryCacheKey)) continue;
        const { initiate } = (endpoints as Record<string, Endpoint>)[read.endpointName] as Endpoint;
        repeats.push(
          askFrom(NOBODY, () =>
            dispatch(initiate(read.originalArgs, { subscribe: false, forceRefetch: true })),
          ),
        );
      }
    }
    await Promise.all(repeats);
  };

/** Whether the back end has answered all that couldn't be read, so that it isn't the customer's connection. */
export function selectHasBackEndFailed(state: RootState): boolean {
  const errors = apiFamilies.flatMap(({ util }) =>
    util.selectAllQueryEntries(state as never).flatMap(({ error }) => (error ? [error] : [])),
  );
  return errors.length > 0 && !errors.some(hasNoAnswer);
}

/** More at a time would keep the customer's own requests waiting on a slow network. */
const RENEWED_AT_A_TIME = 3;
let roundsUnderWay = 0;

/** Of what is no money, no price and no card. */
const SLOW_TAGS: readonly string[] = [
  ENROLLMENTS_CACHE_TAG,
  AUTHENTICATION_USER_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  BANKING_USER_CONTACTS_CACHE_TAG,
  BANKING_DOCUMENTS_CACHE_TAG,
  USER_CHECKLIST_CACHE_TAG,
  DDA_PARTNER_BANK_CACHE_TAG,
  ONBOARDING_CONSENT_CACHE_TAG,
  CREDIT_INSIGHTS_CACHE_TAG,
  HALDEN_ENROLLMENTS_CACHE_TAG,
  HALDEN_MILESTONES,
  HALDEN_OFFERS_TAG,
  HALDEN_WIRELESS_CACHE_TAG,
  HALDEN_CREDIT_SCORE_APPLICATIONS_CACHE_TAG,
  HALDEN_CRYPTO_APPLICATION_CACHE_TAG,
  INVEST_PROFILE_ACCOUNT_CACHE_TAG,
  INVEST_TRUSTED_CONTACT_CACHE_TAG,
  INVEST_BENEFICIARIES_CACHE_TAG,
  INVEST_STATEMENTS_CACHE_TAG,
];

/**
 * Brings up to date what screens have shown for a while, the balances first. Only records bear tags: what was
 * asked for once, such as a code to show, stays, and so does an offer that the customer is looking at. Where the back
 * end's clock was moved, all is old. On a page in use, what changes slowly waits until the customer comes back to it,
 * and so does a list in which they have read on, as all its pages would be read again.
 */
export const renewOldReads =
  ({ isAllOld = false, isInUse = false } = {}) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    // A browser may tell in several ways at once that the customer is back.
    if (roundsUnderWay > 0 && !isAllOld) return;
    const reads = customersFamilies.flatMap(({ util, endpoints, tagTypes }) => {
      const tags = [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG, ...tagTypes].filter(
        (tag) =>
          tagTypes.includes(tag) &&
          tag !== BANKING_START_GLOBAL_TRANSFER_CACHE_TAG &&
          !(isInUse && SLOW_TAGS.includes(tag)),
      );
      // What isn't there is loading, or was asked for again by `repeatFailedReads`.
      const shown = util
        .selectAllQueryEntries(getState() as never)
        .filter(({ status, data }) => status === 'fulfilled' && !(isInUse && hasMorePages(data)))
        .map(({ queryCacheKey }) => queryCacheKey);
      return util
        .selectInvalidatedBy(getState() as never, tags as never[])
        .filter(({ queryCacheKey }) => shown.includes(queryCacheKey))
        .map((read) => ({ ...read, util, endpoints: endpoints as Record<string, Endpoint> }));
    });
    const queue = reads.values();
    const renewInTurn = async () => {
      for (const { util, endpoints, endpointName, originalArgs, queryCacheKey } of queue) {
        const countUses = () =>
          dispatch(util.getMiddlewareState())?.getSubscriptionCount(queryCacheKey) ?? 0;
        const { initiate } = endpoints[endpointName] as Endpoint;
        const options = {
          subscribe: false,
          forceRefetch: DEFAULT_L1_CACHE_DURATION,
          // A list stays as long as the customer has read on in it.
          refetchCachedPages: true,
        } as const;
        const uses = countUses();
        if (uses > 0) {
          const forceRefetch = isAllOld || DEFAULT_L1_CACHE_DURATION;
          await dispatch(initiate(originalArgs, { ...options, ...QUIETLY, forceRefetch }));
        }
        // Whoever came meanwhile waits for the reply: if there was none, they have to hear of it.
        if (countUses() > uses) await dispatch(initiate(originalArgs, options));
      }
    };
    // Who comes back meanwhile needs all the rest, too.
    const weight = isInUse ? 0 : 1;
    roundsUnderWay += weight;
    await Promise.all(Array.from({ length: RENEWED_AT_A_TIME }, renewInTurn)).finally(() => {
      roundsUnderWay -= weight;
    });
  };

/** For a "Try again", which may begin more than reads. */
export function useRepeatFailedReads(more?: () => unknown): () => Promise<unknown> {
  const dispatch = useAppDispatch();
  return async () => Promise.all([dispatch(repeatFailedReads()), more?.()]);
}
