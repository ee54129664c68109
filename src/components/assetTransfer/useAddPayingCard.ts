import { useNavigation } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';

interface Order {
  /** Coins or shares, to which the way leads back. */
  product: Extract<ProductName, 'Crypto' | 'Invest'>;
  symbol: string;
  /** The customer was asked for the amount on a screen of its own. */
  isCustomAmountAssetBuyFlow?: boolean;
  /** An order of this many dollars waits for the card. */
  isUnfundedFlow?: boolean;
  amount?: number;
}

/** Opens the form for a debit card that is to pay for coins or shares. */
export function useAddPayingCard() {
  const navigation = useNavigation();
  return (order: Order) =>
    navigation.navigate('DebitCard', {
      screen: 'AddDebitCardScreen',
      params: { role: 'BOTH', isDebitOCT: true, transferType: 'debit-card-to-pocket', ...order },
    });
}
