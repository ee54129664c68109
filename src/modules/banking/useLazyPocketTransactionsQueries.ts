/*
 * Bundles two lazy queries behind one trigger and one loading flag, which stays set until both
 * have answered.
 */
import { useState } from 'react';
import {
  useLazyGetBankingPocketsPocketIdCombinedTransactionsQuery,
  useLazyGetBankingPocketsQuery,
} from '@/domain/banking/endpoints/bankingPocketsApi';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';

/** Fetches the pockets and the activity of one of them anew. */
export function useLazyPocketTransactionsQueries(pocket: { userId: string; pocketId?: string }) {
  const { userId } = pocket;
  const request = usePocketTransactionsRequest(pocket);
  const [getPockets] = useLazyGetBankingPocketsQuery();
  const [getTransactions] = useLazyGetBankingPocketsPocketIdCombinedTransactionsQuery();
  const [isLoading, setIsLoading] = useState(false);

  const trigger = async () => {
    setIsLoading(true);
    // Both run side by side. Without a request the second entry is just a falsy value, which
    // Promise.all takes as done, so the pockets are still fetched.
    await Promise.all([getPockets({ userId }), request && getTransactions(request)]);
    setIsLoading(false);
  };
  return { isLoading, trigger };
}
