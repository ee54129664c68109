import type { FetchArgs } from '@reduxjs/toolkit/query/react';
import { BANKING_BASE_URL } from '@/core/api/constants/generalConstants';
import type { CombinedTransactionsArgs } from './combinedTransactions';

/** The back end keeps a pocket's list; once money has moved it must be told to read it anew. */
export function combinedTransactionsRequest(
  args: CombinedTransactionsArgs,
  isForced: boolean,
): FetchArgs {
  const url = `/${BANKING_BASE_URL}/pockets/${encodeURIComponent(args.pocketId)}/transaction/all`;
  return args.use_new_refresh_endpoint
    ? { url: isForced ? `${url}/refresh` : url, params: args }
    : { url, params: { ...args, force_refresh: isForced } };
}
