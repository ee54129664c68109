import type { Dispatch } from '@reduxjs/toolkit';
import { TRANSFER_POST_CREATE_DELAY_MS } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { delay } from '@/core/time/delay';
import type { ReplyMeta } from './ReplyMeta';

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
