/*
 * Loads a transaction by the route params and then, if it names an originating one, loads that
 * with a second query whose arguments come from the first result. Both queries are skipped while
 * the screen is out of focus.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { useGetCashAdvanceTransactionDetailsQuery } from '@/domain/cashAdvance/cashAdvanceApi';
import type { CashAdvanceRoutes } from '../routes';

/**
 * Given to the main query alone; the related one may be answered from the cache.
 */
const ALWAYS_FRESH = { refetchOnMountOrArgChange: true };

/** One transaction and what it belongs to. Without the first, the screen tells so and goes. */
export function useAdvanceTransaction(
  params: CashAdvanceRoutes['CashAdvanceTransactionDetailsScreen'],
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const account = { account_id: params.accountId };
  const details = useGetCashAdvanceTransactionDetailsQuery(
    isFocused
      ? {
          ...account,
          transaction_id: params.transactionId,
          sequence_number: params.sequenceNumber,
        }
      : skipToken,
    ALWAYS_FRESH,
  );
  const transaction = details.data;
  const originId = transaction?.originating_transaction_id;
  const originNumber = transaction?.originating_transaction_sequence_number;
  // The number is compared with undefined rather than tested for truth, so an origin with sequence
  // number 0 still counts.
  const hasOrigin = Boolean(originId) && originNumber !== undefined;
  const related = useGetCashAdvanceTransactionDetailsQuery(
    hasOrigin && isFocused
      ? { ...account, transaction_id: originId ?? '', sequence_number: originNumber }
      : skipToken,
  );

  // While the screen is out of sight nothing is asked for, which is no failure.
  const isMissing = isFocused && !transaction && !details.isFetching && !details.isUninitialized;
  // As an effect event it sees the current navigation and dispatch without being a dependency, so
  // the modal comes up once when isMissing turns true and not on later renders.
  const giveUp = useEffectEvent(() => {
    dispatch(showErrorModal());
    if (navigation.canGoBack()) navigation.goBack();
  });
  useEffect(() => {
    if (isMissing) giveUp();
  }, [isMissing]);

  // A related transaction that fails to load gives neither data nor a loading flag, so only its
  // section is left out. Fetching it again while data is there doesn't bring the skeleton back.
  return {
    transaction,
    related: hasOrigin ? related.data : undefined,
    isRelatedLoading: hasOrigin && related.isFetching && !related.data,
  };
}
