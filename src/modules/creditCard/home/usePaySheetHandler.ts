import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAppSelector } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { selectShouldOpenPaySheet } from '../payment/paySheetSlice';

/** Opens the pay sheet, also when the customer comes back from adding an account to pay from. */
export function usePaySheetHandler() {
  const { actionSheetRef: paySheetRef, openSheet: openPaySheet } = useSheet();
  const shouldOpen = useAppSelector(selectShouldOpenPaySheet);
  const isFocused = useIsFocused();
  const hasBadNews = useAppSelector(selectErrorModal()).isVisible;
  useEffect(() => {
    // The sheet would cover what the customer is told of a failure.
    if (shouldOpen && isFocused && !hasBadNews) openPaySheet();
  }, [shouldOpen, isFocused, hasBadNews, openPaySheet]);
  return { paySheetRef, openPaySheet };
}
