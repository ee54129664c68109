import type { Dispatch } from '@reduxjs/toolkit';
import { readAnew, type Tags } from '@/core/store/readAnew';
import { setForcedUpdateTransactionFlag } from '@/core/store/slices/appSlice';
import { delay } from '@/core/time/delay';
import {
  BANKING_ACTIVITY_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  TRANSFER_POST_CREATE_DELAY_MS,
} from './constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG,
} from './constants/haldenConstants';

/** What a mutation tells of its HTTP reply beside the data. */
type ReplyMeta = { response?: { ok: boolean } };

const LISTS: Record<string, Tags> = {
  [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]: [BANKING_ACTIVITY_CACHE_TAG],
  [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG]: [HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG],
};

/** Where money moves, its transactions change, too. They have tags of their own, as either may follow later. */
export const withLists = (tags: Tags): Tags => [
  ...tags,
  ...tags.flatMap((tag) => LISTS[`${tag}`] ?? []),
];

/** Queries that provide one of the tags are read again. Commands name theirs as `touches`. */
export function invalidateTags(dispatch: Dispatch, tags: Tags) {
  dispatch(readAnew(withLists(tags)));
}

/** For the tags of the Halden services. */
export const invalidateHaldenTags = invalidateTags;

export async function invalidateHaldenTagsWithDelay(
  dispatch: Dispatch,
  tags: Tags,
  delayInMs = TRANSFER_POST_CREATE_DELAY_MS,
) {
  await delay(delayInMs);
  invalidateTags(dispatch, tags);
}

/** Invalidates once the back end shows what a command changed; resolves after that. */
export async function delayTagInvalidationOnResponse(
  dispatch: Dispatch,
  tags: Tags,
  meta: ReplyMeta | undefined,
  delayInMs?: number,
) {
  if (meta?.response?.ok) await invalidateHaldenTagsWithDelay(dispatch, tags, delayInMs);
}

/** Unlike its general counterpart it doesn't keep the caller waiting for the delay. */
export async function delayHaldenTagInvalidationOnResponse(
  ...args: Parameters<typeof delayTagInvalidationOnResponse>
) {
  void delayTagInvalidationOnResponse(...args);
}

/** Marks pockets whose transactions the back end must read anew. It never fails its caller. */
export function setForceRefreshFlagTrue({
  dispatch,
  pocketIdArray = [],
}: {
  dispatch: Dispatch;
  pocketIdArray?: string[];
}) {
  try {
    dispatch(
      setForcedUpdateTransactionFlag(Object.fromEntries(pocketIdArray.map((id) => [id, true]))),
    );
  } catch {
    // A list that is a moment old is better than a transfer reported as failed.
  }
}
