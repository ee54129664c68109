import type { EndpointBuilder } from '@reduxjs/toolkit/query/react';
import type { ApiBaseQuery } from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  type CACHE_TAGS,
  COMMAND,
  POST,
  TRANSFER_POST_CREATE_DELAY_MS,
} from '@/core/api/constants/generalConstants';
import type { vantuApi } from '@/core/api/families/vantuApi';
import { invalidateTags, setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { delay } from '@/core/time/delay';
import type { BankingArguments, BankingCommandName, BankingReply } from './bankingCommands';

const logger = new EnhancedLogger({ namespace: 'Banking', teamTag: 'MONEY' });

type Tag = (typeof CACHE_TAGS)[number];
type Build = EndpointBuilder<ApiBaseQuery, Tag, (typeof vantuApi)['reducerPath']>;

type Options = {
  /** False when the caller tells the customer of a failure itself. */
  showErrorModal?: boolean;
  /** What is read again at once after a success. */
  invalidates?: Tag[];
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
      { showErrorModal = true, invalidates = [] }: Options = {},
    ) =>
      build.mutation<BankingReply<Name>, BankingArguments<Name>>({
        query: (args) => send(name, args),
        extraOptions: { showErrorModal },
        invalidatesTags: (_reply, error) => (error ? [] : invalidates),
      }),

    /** Balances and activity are read again once the back end has posted what moved. */
    transfer: <Name extends BankingCommandName>(
      name: Name,
      { showErrorModal = true }: Pick<Options, 'showErrorModal'> = {},
    ) =>
      build.mutation<BankingReply<Name>, BankingArguments<Name>>({
        query: (args) => send(name, args),
        extraOptions: { showErrorModal },
        async onQueryStarted(args, { dispatch, queryFulfilled }) {
          const result = await queryFulfilled.catch(() => undefined);
          if (!result) return;
          const forceRefresh = () =>
            setForceRefreshFlagTrue({ dispatch, pocketIdArray: transferredPockets(args) });
          forceRefresh();
          await delay(TRANSFER_POST_CREATE_DELAY_MS);
          // A screen that asked meanwhile took the mark away, but may have asked too early.
          forceRefresh();
          try {
            invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
          } catch (error) {
            logger.error(
              `There was an error invalidating ${BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG}`,
              { error },
            );
          }
        },
      }),
  };
}

const POCKET_ARGUMENTS = [
  'origin_pocket_id',
  'destination_pocket_id',
  'source_pocket_id',
  'pocket_id',
];

/** Pockets whose balance a command changes, by the arguments that name them. */
const transferredPockets = (args: object = {}): string[] =>
  Object.entries(args)
    .filter(([name]) => POCKET_ARGUMENTS.includes(name))
    .map(([, pocketId]) => pocketId);
