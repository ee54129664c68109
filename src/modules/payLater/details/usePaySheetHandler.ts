import { useEffect } from 'react';
import { usePaySheetHandler as useSheetHandler } from '@/components/paySheet/usePaySheetHandler';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearGoBackToSheet,
  selectShouldOpenPayLaterPaySheet,
} from '@/domain/payLater/payLaterPaySheetSlice';

/** Opens the pay sheet, also when the customer comes back from adding something to pay with. */
export function usePaySheetHandler() {
  const dispatch = useAppDispatch();
  // Whoever leaves the loan altogether doesn't find the sheet open on the next one.
  useEffect(() => () => void dispatch(clearGoBackToSheet()), [dispatch]);
  return useSheetHandler(useAppSelector(selectShouldOpenPayLaterPaySheet));
}
