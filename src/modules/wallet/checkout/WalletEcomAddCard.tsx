/*
 * Wraps the checkout's card form and returns to 'WalletEcomScreen' when it is finished. A newly
 * added card is made the chosen one on the way; one that was there already leaves the choice
 * alone.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CheckoutCardForm } from '@/components/walletCheckout/CheckoutCardForm';
import { useAppDispatch } from '@/core/store/hooks';
import { updateTamloEcomChosenCard } from '@/domain/wallet/tamloSlice';
import type { WalletEcomRoutes } from './routes';

/** Another card, which is the one to pay with from then on. */
export function WalletEcomAddCard({
  navigation,
}: NativeStackScreenProps<WalletEcomRoutes, 'WalletEcomAddCard'>) {
  const dispatch = useAppDispatch();
  return (
    <CheckoutCardForm
      onAdded={(cardId) => {
        // Stored before leaving, so the choice is in the store by the time the other screen is
        // back in front.
        dispatch(updateTamloEcomChosenCard(cardId));
        navigation.popTo('WalletEcomScreen');
      }}
      onAlreadyAdded={() => navigation.popTo('WalletEcomScreen')}
      testID="wallet-ecom-another-card"
    />
  );
}
