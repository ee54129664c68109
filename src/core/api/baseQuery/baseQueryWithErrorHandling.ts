import {
  type BaseQueryFn,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  retry,
} from '@reduxjs/toolkit/query/react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { explainFailure } from '../explainFailure';
import { watchRequest } from './awaitedRequests';
import { type ApiRequest, sendCommand } from './commands';
import { fetchWithSession } from './fetchWithSession';
import { isWorthRetrying } from './retryRules';

/** What an endpoint may say about its requests, given as its `extraOptions`. */
export type ApiRequestOptions = {
  /** False when the screen tells the customer of a failure itself. Otherwise whoever waits for the reply is told. */
  showErrorModal?: boolean;
  /** The product whose look the error modal takes. */
  errorModalProduct?: ProductName;
  /** How often a failed request is sent again. Without it only reads are. */
  maxRetries?: number;
  /** The products the request belongs to. */
  enrollments?: EnrollmentKey[];
};

export type ApiBaseQuery = BaseQueryFn<
  string | ApiRequest,
  unknown,
  FetchBaseQueryError,
  ApiRequestOptions,
  FetchBaseQueryMeta
>;

/**
 * How an in-house API family reaches its back end. A failure goes to the caller, and to the customer who
 * waits for the reply. A command fails only when it wasn't carried out, as far as anybody can tell.
 */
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
    const isAwaited = watchRequest(api);
    const isCommand = api.type === 'mutation' && typeof request !== 'string';
    const result = isCommand
      ? await sendCommand(request, api, (sent) => send(sent, api, options))
      : await send(request, api, options);
    const isTold = options?.showErrorModal !== false && !api.signal.aborted;
    if (result.error && isTold && isAwaited()) {
      const product = options?.errorModalProduct;
      const texts = isCommand ? explainFailure(result.error, request.thing?.()) : undefined;
      api.dispatch(showErrorModal(product || texts ? { product, ...texts } : undefined));
    }
    return result;
  };
}
