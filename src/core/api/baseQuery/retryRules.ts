import type { FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { MAX_QUERY_RETRY } from '../constants/generalConstants';

/** Whether sending the request twice does nothing twice. */
export const isRead = (request: string | FetchArgs) =>
  typeof request === 'string' || (request.method ?? 'GET').toUpperCase() === 'GET';

type Failure = { request: string | FetchArgs; error: FetchBaseQueryError; attempt: number };

/** A command is never sent again by itself: the first one may have moved money. */
export function isWorthRetrying({ request, error, attempt }: Failure, maxRetries?: number) {
  // The request layer has renewed the session already.
  if (error.status === 401) return false;
  if (maxRetries !== undefined) return attempt <= maxRetries;
  return isRead(request) && isPassing(error) && attempt <= MAX_QUERY_RETRY;
}

/** Whether the same request may succeed a moment later. */
const isPassing = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' || status === 429 || (typeof status === 'number' && status >= 500);
