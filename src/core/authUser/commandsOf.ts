/*
 * Builds mutations that all post to one URL and are told apart by the command_name in the body. A
 * caller passes its endpoint builder once and then calls the returned function per command; the
 * name alone settles the argument and reply types.
 */
import type { EndpointBuilder } from '@reduxjs/toolkit/query/react';
import type { ApiBaseQuery } from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  type CACHE_TAGS,
  COMMAND,
  POST,
} from '@/core/api/constants/generalConstants';
import type { vantuApi } from '@/core/api/families/vantuApi';
import {
  type ArgumentsOf,
  AUTHENTICATION_BASE_URL,
  type AuthenticationCommandName,
  type ReplyTo,
} from './endpoints';

type Build = EndpointBuilder<
  ApiBaseQuery,
  (typeof CACHE_TAGS)[number],
  (typeof vantuApi)['reducerPath']
>;

type Options = {
  /** Most callers tell the customer of a failure themselves. */
  showErrorModal?: boolean;
  /** The authentication user is read again after a success. */
  changesUser?: boolean;
};

/** Makes endpoints that send one command each. */
export const commandsOf =
  (build: Build) =>
  <Name extends AuthenticationCommandName>(
    name: Name,
    { showErrorModal = false, changesUser = false }: Options = {},
  ) =>
    build.mutation<ReplyTo<Name>, ArgumentsOf<Name>>({
      // UPDATE_USERNAME with { username: 'x' } sends { command_name: 'UPDATE_USERNAME', username:
      // 'x' }. As args is spread last, a command_name within it takes precedence.
      query: (args) => ({
        url: `/${AUTHENTICATION_BASE_URL}/${COMMAND}`,
        method: POST,
        body: { command_name: name, ...args },
      }),
      extraOptions: { showErrorModal },
      // This also runs after a failure, with error set; the empty list then leaves the cached user
      // alone.
      invalidatesTags: (_reply, error) =>
        changesUser && !error ? [AUTHENTICATION_USER_CACHE_TAG] : [],
    });
