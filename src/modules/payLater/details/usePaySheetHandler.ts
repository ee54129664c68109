import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import {
  clearGoBackToSheet,
  selectShouldOpenPayLaterPaySheet,
} from '@/domain/payLater/payLaterPaySheetSlice';

/** Opens the pay sheet, also when the customer comes back from adding something to pay with. */
export function usePaySheetHandler() {
  const { actionSheetRef: paySheetRef, openSheet: openPaySheet } = useSheet();
  const shouldOpen = useAppSelector(selectShouldOpenPayLaterPaySheet);
  // The sheet would cover what the customer is told of a failure.
  const hasBadNews = useAppSelector(selectErrorModal()).isVisible;
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!shouldOpen || !isFocused || hasBadNews) return;
    openPaySheet();
    dispatch(clearGoBackToSheet());
  }, [shouldOpen, isFocused, hasBadNews, openPaySheet, dispatch]);
  // Whoever leaves the loan altogether doesn't find the sheet open on the next one.
  useEffect(() => () => void dispatch(clearGoBackToSheet()), [dispatch]);
  return { paySheetRef, openPaySheet };
}
