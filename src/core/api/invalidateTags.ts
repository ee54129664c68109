import type { Dispatch } from '@reduxjs/toolkit';
import { setForcedUpdateTransactionFlag } from '@/core/store/slices/appSlice';
import { delay } from '@/core/time/delay';
import { TRANSFER_POST_CREATE_DELAY_MS } from './constants/generalConstants';
import { vantuApi } from './families/vantuApi';
import { vantuHaldenApi } from './families/vantuHaldenApi';

/** What a mutation tells of its HTTP reply beside the data. */
type ReplyMeta = { response?: { ok: boolean } };

type Tags = Parameters<typeof vantuApi.util.invalidateTags>[0];

/** Queries of the general back end that provide one of the tags are read again. */
export function invalidateTags(dispatch: Dispatch, tags: Tags) {
  dispatch(vantuApi.util.invalidateTags(tags));
}

/** Invalidates once the back end shows what a command changed; resolves after that. */
export async function delayTagInvalidationOnResponse(
  dispatch: Dispatch,
  tags: Tags,
  meta: ReplyMeta | undefined,
  delayInMs = TRANSFER_POST_CREATE_DELAY_MS,
) {
  if (!meta?.response?.ok) return;
  await delay(delayInMs);
  invalidateTags(dispatch, tags);
}

type HaldenTags = Parameters<typeof vantuHaldenApi.util.invalidateTags>[0];

/** Queries of the Halden services that provide one of the tags are read again. */
export function invalidateHaldenTags(dispatch: Dispatch, tags: HaldenTags) {
  dispatch(vantuHaldenApi.util.invalidateTags(tags));
}

export async function invalidateHaldenTagsWithDelay(
  dispatch: Dispatch,
  tags: HaldenTags,
  delayInMs = TRANSFER_POST_CREATE_DELAY_MS,
) {
  await delay(delayInMs);
  invalidateHaldenTags(dispatch, tags);
}

/** Unlike its general counterpart it doesn't keep the caller waiting for the delay. */
export async function delayHaldenTagInvalidationOnResponse(
  dispatch: Dispatch,
  tags: HaldenTags,
  meta: ReplyMeta | undefined,
  delayInMs = TRANSFER_POST_CREATE_DELAY_MS,
) {
  if (meta?.response?.ok) void invalidateHaldenTagsWithDelay(dispatch, tags, delayInMs);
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
