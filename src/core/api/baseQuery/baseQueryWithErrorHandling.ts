import {
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  retry,
} from '@reduxjs/toolkit/query/react';
import { showErrorModal } from '@/core/app/appSlice';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import type { ApiRequestOptions } from './ApiRequestOptions';
import { fetchWithSession } from './fetchWithSession';
import { isWorthRetrying } from './isWorthRetrying';

export type ApiBaseQuery = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  ApiRequestOptions,
  FetchBaseQueryMeta
>;

/** How an in-house API family reaches its back end. A failure goes to the customer and to the caller. */
export function baseQueryWithErrorHandling(baseUrl: string): ApiBaseQuery {
  const send = retry(fetchWithSession(baseUrl), {
    backoff: (attempt) => delay(HALF_SEC_IN_MS * attempt * Math.random()),
    retryCondition: (error, request, { attempt, extraOptions }) =>
      isWorthRetrying(
        { request, error: error as FetchBaseQueryError, attempt },
        extraOptions?.maxRetries,
      ),
  });

  return async (request, api, options) => {
    const result = await send(request, api, options);
    if (result.error && options?.showErrorModal !== false && !api.signal.aborted) {
      const product = options?.errorModalProduct;
      api.dispatch(showErrorModal(product ? { product } : undefined));
    }
    return result;
  };
}
