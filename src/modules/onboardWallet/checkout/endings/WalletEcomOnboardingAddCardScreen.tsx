import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { BackToCheckoutPage } from '@/components/walletCheckout/BackToCheckoutPage';
import { CheckoutCardForm } from '@/components/walletCheckout/CheckoutCardForm';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppSelector } from '@/core/store/hooks';
import { useTellPartner } from '@/domain/onboarding/useLeavePartner';
import { stopCompletionTimer } from '@/domain/onboarding/wallet/completionTimers';
import { selectTamloEcommManageMode } from '@/domain/wallet/tamloSlice';
import { isWeb } from '@/platform/os';
import type { WalletOnboardingRoutes } from '../../routes';

type Props = NativeStackScreenProps<WalletOnboardingRoutes, 'WalletEcomOnboardingAddCardScreen'>;

/** The last step in a partner's checkout, which gets the card to pay with. */
export function WalletEcomOnboardingAddCardScreen({ navigation }: Props) {
  const [isDone, setIsDone] = useState(false);
  const tellPartner = useTellPartner();
  const { signIn } = useSessionManager();
  const isManaging = useAppSelector(selectTamloEcommManageMode) === true;
  const openCards = () => navigation.replace('WalletDetermineOnboardedUserState');
  useEffect(() => stopCompletionTimer('addCardLoad'), []);
  const finish = (cardId: string) => {
    stopCompletionTimer('addCardComplete');
    // There is no order that waits for the card.
    if (isManaging) return openCards();
    tellPartner('APPROVED', cardId);
    // On a phone no page is around the app, and the wallet is used in it.
    if (isWeb()) setIsDone(true);
    else return signIn();
  };
  if (isDone) return <BackToCheckoutPage />;
  return (
    <CheckoutCardForm
      onAdded={finish}
      onAlreadyAdded={openCards}
      backgroundColor="backgroundSecondary"
      testID="wallet-ecom-add-card"
    />
  );
}
