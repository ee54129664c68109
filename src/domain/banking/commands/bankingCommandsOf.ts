import type { EndpointBuilder } from '@reduxjs/toolkit/query/react';
import type {
  ApiBaseQuery,
  ApiRequestOptions,
} from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import type { ApiStore, CommandRules } from '@/core/api/baseQuery/commands';
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  COMMAND,
  POST,
  type VantuTag,
} from '@/core/api/constants/generalConstants';
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import type { vantuApi } from '@/core/api/families/vantuApi';
import { createUuid } from '@/platform/createUuid';
import type { BankingArguments, BankingCommandName, BankingReply } from './bankingCommands';

type Build = EndpointBuilder<ApiBaseQuery, VantuTag, (typeof vantuApi)['reducerPath']>;

/** What the base query is told of a command, given its arguments. */
type Rules<Args> = Pick<CommandRules, 'touches' | 'movesMoney' | 'mustShow' | 'thing'> & {
  isDone?: (
    args: Args,
    store: ApiStore,
    hasYes: boolean,
  ) => ReturnType<NonNullable<CommandRules['isDone']>>;
};

type Options<Args> = Rules<Args> &
  Pick<ApiRequestOptions, 'errorModalProduct'> & {
    /** False when the caller tells the customer of a failure itself. */
    showErrorModal?: boolean;
    /** No record shows the change, so where the reply is lost it's asked for again. */
    hasKey?: boolean;
  };

/** Makes endpoints that send one command each. */
export function bankingCommandsOf(build: Build) {
  const send = <Name extends BankingCommandName>(name: Name, args: BankingArguments<Name>) => ({
    url: `/${BANKING_BASE_URL}/${COMMAND}`,
    method: POST,
    body: { command_name: name, ...args },
  });

  return {
    command: <Name extends BankingCommandName>(
      name: Name,
      {
        showErrorModal = true,
        errorModalProduct = 'Cash',
        hasKey,
        isDone,
        ...rules
      }: Options<BankingArguments<Name>> = {},
    ) =>
      build.mutation<BankingReply<Name>, BankingArguments<Name>>({
        query: (args) => ({
          ...send(name, args),
          headers: hasKey ? { [IDEMPOTENCY_KEY_HEADER]: createUuid() } : undefined,
          ...rules,
          isDone: isDone && ((store, hasYes) => isDone(args, store, hasYes)),
        }),
        extraOptions: { showErrorModal, errorModalProduct },
      }),

    /** Moves money. The caller tells the customer what became of it. */
    transfer: <Name extends BankingCommandName>(name: Name) =>
      build.mutation<BankingReply<Name>, BankingArguments<Name>>({
        query: (args) => ({ ...send(name, args), touches: MOVED_MONEY, movesMoney: true }),
        extraOptions: { showErrorModal: false },
      }),
  };
}

const MOVED_MONEY = [
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  // The first money in an account lifts its limits.
  BANKING_USER_CACHE_TAG,
  // The first of its kind may have earned promised points.
  HALDEN_REWARDS_CAMPAIGNS_TAG,
] as const;
