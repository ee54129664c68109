import { skipToken } from '@reduxjs/toolkit/query/react';
import { useActivitySearch } from '@/components/transactions/activityPage/useActivitySearch';
import { useGetBankingPocketsPocketIdSearchMetaDataQuery } from '@/domain/banking/bankingPocketsApi';
import { getAmountRangeLabel, getPocketCategories, toPocketSearch } from './pocketSearch';

/** What a pocket's activity is searched for, and what the activity page changes of it. */
export function usePocketSearch(pocketId: string) {
  const { searchMetaData } = usePocketSearchSuggestions(pocketId);
  const { search, page } = useActivitySearch({
    getCategories: getPocketCategories,
    getAmountLabel: getAmountRangeLabel,
  });
  const { merchant_names = [], transaction_names = [] } = searchMetaData ?? {};
  const names = new Set([...merchant_names, ...transaction_names]);
  return {
    searchParams: toPocketSearch(search, searchMetaData),
    page: { ...page, suggestions: [...names].map((name) => ({ name })) },
  };
}

/** The names that a pocket's activity has by now. */
function usePocketSearchSuggestions(pocketId: string | undefined) {
  const { currentData } = useGetBankingPocketsPocketIdSearchMetaDataQuery(
    pocketId ? { pocketId } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  return { searchMetaData: currentData?.data };
}
