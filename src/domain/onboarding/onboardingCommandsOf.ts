import type { EndpointBuilder } from '@reduxjs/toolkit/query/react';
import type {
  ApiBaseQuery,
  ApiRequestOptions,
} from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import type { ApiStore, CommandRules } from '@/core/api/baseQuery/commands';
import {
  COMMAND,
  ONBOARDING_BASE_URL,
  ONBOARDING_WHO_AM_I_CACHE_TAG,
  POST,
  type VantuTag,
} from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import type { vantuApi } from '@/core/api/families/vantuApi';
import type { Opening } from '@/core/enrollments/productsToCome';
import { createUuid } from '@/platform/createUuid';
import type { OnboardingArguments, OnboardingCommandName, OnboardingReply } from './endpoints';

type Build = EndpointBuilder<ApiBaseQuery, VantuTag, (typeof vantuApi)['reducerPath']>;

type Options<Argument, Body> = Pick<CommandRules, 'touches' | 'movesMoney' | 'mustShow' | 'thing'> &
  Pick<ApiRequestOptions, 'errorModalProduct' | 'showErrorModal'> & {
    /** What is sent, where callers pass something else. */
    bodyOf?: (argument: Argument) => Body;
    /** Where the customer stands with the products is read again after a success. */
    changesWhoAmI?: boolean;
    /** Asks once more for a reply that got lost, under a key by which the command is done once. */
    hasKey?: boolean;
    /** What the customer holds afterwards, which home shows once the session's token tells of it. */
    opens?: (argument: NoInfer<Argument>, store: ApiStore) => Opening;
    /** Looks for what was sent when no yes came back, so that nobody applies twice. */
    isDone?: (
      argument: NoInfer<Argument>,
      store: ApiStore,
      hasYes: boolean,
    ) => ReturnType<NonNullable<CommandRules['isDone']>>;
  };

/** Makes endpoints that send one command each. Callers tell the customer of a failure, unless told otherwise. */
export const onboardingCommandsOf =
  (build: Build) =>
  <Name extends OnboardingCommandName, Argument = OnboardingArguments<Name>>(
    name: Name,
    options: Options<Argument, OnboardingArguments<Name>> = {},
  ) => {
    const {
      bodyOf,
      changesWhoAmI,
      hasKey,
      opens,
      isDone,
      errorModalProduct,
      showErrorModal = false,
      ...rules
    } = options;
    return build.mutation<OnboardingReply<Name>, Argument>({
      query: (argument) => ({
        url: `/${ONBOARDING_BASE_URL}/${COMMAND}`,
        method: POST,
        body: { ...(bodyOf?.(argument) ?? argument), command_name: name },
        headers: hasKey ? { [IDEMPOTENCY_KEY_HEADER]: createUuid() } : undefined,
        ...rules,
        opens: opens && ((store) => opens(argument, store)),
        isDone: isDone && ((store, hasYes) => isDone(argument, store, hasYes)),
      }),
      extraOptions: { showErrorModal, errorModalProduct },
      invalidatesTags: (_reply, error) =>
        changesWhoAmI && !error ? [ONBOARDING_WHO_AM_I_CACHE_TAG] : [],
    });
  };
