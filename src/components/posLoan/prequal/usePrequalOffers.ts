import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { PREQUAL_LOAN_MIN_AMT } from '@/domain/posLoan/endpoints';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { useGetInAppLoanForAmountQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { getFirstPrequalAmount, type PrequalOffersProps } from './PrequalOffers';

type PrequalOffers = PrequalOffersProps & {
  /** Another one begins when what was typed gives way to the amount whose offers are shown. */
  attempt: number;
};

/** What the customer could borrow, with offers for any amount that they try. */
export function usePrequalOffers(loan: PosLoan): PrequalOffers {
  const dispatch = useAppDispatch();
  const [firstAmount] = useState(() =>
    getFirstPrequalAmount(
      loan.requested_loan_amount ?? loan.default_offer_amount,
      loan.approved_loan_amount,
    ),
  );
  const [requestedAmount, request] = useState(firstAmount);
  const [shownAmount, setShownAmount] = useState<number>();
  const [attempt, setAttempt] = useState(0);
  const query = useGetInAppLoanForAmountQuery({ posLoanId: loan.pos_loan_id, requestedAmount });
  if (query.currentData && shownAmount !== requestedAmount) setShownAmount(requestedAmount);

  const hasFailed = query.isError;
  const canGoBack = hasFailed && shownAmount !== undefined && shownAmount !== requestedAmount;
  const goBack = useEffectEvent(() => {
    dispatch(showErrorModal({ product: 'Loans' }));
    request(shownAmount ?? firstAmount);
    setAttempt((count) => count + 1);
  });
  useEffect(() => {
    if (canGoBack) goBack();
  }, [canGoBack]);

  return {
    attempt,
    financeAmount: requestedAmount,
    preQualifiedAmount: loan.approved_loan_amount,
    preQualifiedMinAmount: PREQUAL_LOAN_MIN_AMT,
    // Offers for another amount would tell wrong costs.
    offers: query.currentData?.offers ?? EMPTY_ARRAY,
    isLoading: query.isFetching || canGoBack,
    hasFailed,
    onRequestedAmountChange: request,
  };
}
