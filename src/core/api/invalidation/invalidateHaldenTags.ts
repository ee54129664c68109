import type { Dispatch } from '@reduxjs/toolkit';
import { TRANSFER_POST_CREATE_DELAY_MS } from '@/core/api/constants/generalConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { delay } from '@/core/time/delay';
import type { ReplyMeta } from './ReplyMeta';

type Tags = Parameters<typeof vantuHaldenApi.util.invalidateTags>[0];

/** Queries of the Halden services that provide one of the tags are read again. */
export function invalidateHaldenTags(dispatch: Dispatch, tags: Tags) {
  dispatch(vantuHaldenApi.util.invalidateTags(tags));
}

export async function invalidateHaldenTagsWithDelay(
  dispatch: Dispatch,
  tags: Tags,
  delayInMs = TRANSFER_POST_CREATE_DELAY_MS,
) {
  await delay(delayInMs);
  invalidateHaldenTags(dispatch, tags);
}

/** Unlike its general counterpart it doesn't keep the caller waiting for the delay. */
export async function delayHaldenTagInvalidationOnResponse(
  dispatch: Dispatch,
  tags: Tags,
  meta: ReplyMeta | undefined,
  delayInMs = TRANSFER_POST_CREATE_DELAY_MS,
) {
  if (meta?.response?.ok) void invalidateHaldenTagsWithDelay(dispatch, tags, delayInMs);
}
