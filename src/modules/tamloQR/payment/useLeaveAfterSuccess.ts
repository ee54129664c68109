import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { hasRoute } from '@/core/navigation/hasRoute';
import { useAppSelector } from '@/core/store/hooks';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { selectTamloSessionId } from '@/domain/wallet/tamloSlice';
import type { TamloScreenProps } from '../TamloScreen';
import { selectTamloSessionAmount } from './paymentSession';

/** Leads to the wallet, which says what was paid, once the customer has seen that it worked. */
export function useLeaveAfterSuccess(navigation: TamloScreenProps['navigation']) {
  const sessionId = useAppSelector(selectTamloSessionId);
  const transactionAmount = useAppSelector(selectTamloSessionAmount(sessionId));
  const isToldInWallet =
    Boolean(transactionAmount) && hasRoute(navigation, 'Landing', { screen: 'WalletTab' });
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!isToldInWallet) {
        navigation.popToTop();
        return;
      }
      const wallet = { screen: 'WalletLanding', params: { transactionAmount } };
      navigation.dispatch(StackActions.popTo('Landing', { screen: 'WalletTab', params: wallet }));
    }, ONE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [transactionAmount, isToldInWallet, navigation]);
  return { amount: transactionAmount, isToldInWallet };
}
