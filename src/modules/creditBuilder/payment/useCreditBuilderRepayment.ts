import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { usePaySheetHandler } from '@/components/paySheet/usePaySheetHandler';
import { HALDEN_MILESTONES } from '@/core/api/constants/haldenConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearCreditBuilderRepayment,
  selectIsCreditBuilderRepaymentSheetVisible,
  setIsCreditBuilderRepaymentVisible,
} from './creditBuilderRepaymentSlice';

/** Asks for the way to pay, and ends it. */
export function useCreditBuilderRepaymentSheet() {
  const dispatch = useAppDispatch();
  return {
    openCreditBuilderRepaymentSheet: useCallback(
      () => void dispatch(setIsCreditBuilderRepaymentVisible()),
      [dispatch],
    ),
    closeCreditBuilderRepaymentSheet: useCallback(() => {
      // A payment may have reached something to celebrate.
      invalidateTags(dispatch, [HALDEN_MILESTONES]);
      dispatch(clearCreditBuilderRepayment());
    }, [dispatch]),
  };
}

/** For the screen that holds the sheet: it is open as long as it's asked for and the screen is in use. */
export function useCreditBuilderRepayment() {
  const isAskedFor = useAppSelector(selectIsCreditBuilderRepaymentSheetVisible);
  const isFocused = useIsFocused();
  const { paySheetRef } = usePaySheetHandler(isAskedFor);
  useEffect(() => {
    if (!isAskedFor || !isFocused) paySheetRef.current?.close();
  }, [isAskedFor, isFocused, paySheetRef]);
  return { creditBuilderRepaymentActionSheetRef: paySheetRef };
}
