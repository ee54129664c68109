/*
 * Fetches the merchant and transaction names of a pocket and turns them into typed suggestions,
 * without repeating a name.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useGetBankingPocketsPocketIdSearchMetaDataQuery } from '@/domain/banking/endpoints/bankingPocketsApi';
import type { PocketSearchMetaData } from '@/domain/banking/endpoints/searchTypes';
import type { SearchSuggestion } from './pocketSearch';

/** The names that a pocket's activity has by now. */
export function usePocketSearchSuggestions(pocketId: string | undefined) {
  // Without a pocket nothing is requested. currentData is empty while another pocket's names load,
  // so the former pocket's are never offered.
  const { currentData } = useGetBankingPocketsPocketIdSearchMetaDataQuery(
    pocketId ? { pocketId } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  return { searchMetaData: currentData?.data };
}

/** Merchants first; a name that is both means the merchant. */
export function toSuggestions(metaData: PocketSearchMetaData | undefined): SearchSuggestion[] {
  const { merchant_names = [], transaction_names = [] } = metaData ?? {};
  // With merchants A and B and transactions B and C, only C is left here.
  const others = transaction_names.filter((name) => !merchant_names.includes(name));
  return [
    ...merchant_names.map((name) => ({ type: 'merchantType' as const, name })),
    ...others.map((name) => ({ type: 'transactionType' as const, name })),
  ];
}
