import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { setSelectedTransaction } from '@/domain/creditCard/creditCardSlice';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';

/** Opens the details of a row. */
export function useOpenCreditCardTransaction() {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  return (transaction: CreditCardTransaction) => {
    dispatch(setSelectedTransaction(transaction));
    navigate('CreditCardStack', { screen: 'CreditCardTransactionDetail' });
  };
}
