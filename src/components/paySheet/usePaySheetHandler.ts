import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAppSelector } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';

/**
 * Opens the pay sheet of a screen. `isAwaited` while the customer is away to add something to pay with:
 * it opens again when they come back.
 */
export function usePaySheetHandler(isAwaited: boolean) {
  const { actionSheetRef: paySheetRef, openSheet: openPaySheet } = useSheet();
  const isFocused = useIsFocused();
  // The sheet would cover what the customer is told of a failure.
  const hasBadNews = useAppSelector(selectErrorModal()).isVisible;
  useEffect(() => {
    if (isAwaited && isFocused && !hasBadNews) openPaySheet();
  }, [isAwaited, isFocused, hasBadNews, openPaySheet]);
  return { paySheetRef, openPaySheet };
}
