import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import type { LinkedPaymentMethod } from './endpoints';
import { goBackToSheet, setPayLaterPaySheetState } from './payLaterPaySheetSlice';
import { getPayLaterPaymentMethodId } from './paymentMethods';

/** The way out of a page that adds a payment method: customers who were paying find the sheet open again. */
export function useAddMethodPage({ openedFromSheet = false }: { openedFromSheet?: boolean }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!openedFromSheet) return;
    return navigation.addListener('beforeRemove', () => {
      dispatch(goBackToSheet());
    });
  }, [navigation, dispatch, openedFromSheet]);

  /** Does nothing once the customer has closed the page. */
  const leave = () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
  /** Where the customer goes on, the new method is chosen. */
  const finish = (added: LinkedPaymentMethod) => {
    const selectedPaymentMethodId = getPayLaterPaymentMethodId(added);
    if (navigation.isFocused()) dispatch(setPayLaterPaySheetState({ selectedPaymentMethodId }));
    leave();
  };
  return { leave, finish };
}
