/*
 * Wraps the shared card form for the wallet and decides where the customer goes once a card is
 * added. That is the wallet tab, told which card to poll, and from there the QR page if the route
 * asked for it and a card can pay. The billing address is edited on another route and comes in
 * through this route's params.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { AddCard } from '@/components/addWalletCard/AddCard';
import type { AddedCard } from '@/components/addWalletCard/useSubmitCard';
import { landOn } from '@/core/navigation/landOn';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTamloQRNavigation } from '@/domain/wallet/useTamloQRNavigation';
import { selectAllCards, validTamloCards } from '@/domain/wallet/walletCards';
import type { WalletRoutes } from '../routes';
import '../settings/strings';

type Props = NativeStackScreenProps<WalletRoutes, 'AddCardScreen'>;

/**
 * Removed cards don't count, and neither do those that validTamloCards filters out.
 */
const selectCanPay = (state: RootState) =>
  validTamloCards(selectAllCards({ includeRemoved: false })(state)).length > 0;

export function WalletAddCard({ navigation, route }: Props) {
  // The page may be opened without params, hence the empty object to fall back on.
  const { shouldGoToScan = false, billingAddress } = route.params ?? {};
  const hasOtherCard = useAppSelector(selectCanPay);
  // Reads the store at the moment of the call. The value above belongs to a render and might not
  // include the card just added when goOn runs.
  const getCanPay = useLazySelector(selectCanPay);
  const { navigateToTamloQR } = useTamloQRNavigation();
  const toast = useToast();

  // The order matters: the wallet is landed on first, so that the QR page opens on top of it and
  // not over the finished form.
  const goOn = ({ walletDeviceId, isGrovaneADBin }: AddedCard) => {
    const wallet = { screen: 'WalletLanding', params: { cardIdToPoll: walletDeviceId } };
    landOn(navigation, { name: 'Landing', params: { screen: 'WalletTab', params: wallet } });
    // A card that is still being set up shows in the wallet as that.
    if (shouldGoToScan && getCanPay()) navigateToTamloQR();
    const text = isGrovaneADBin ? 'tamloAssociateDiscountCardLabel' : 'tamloAddCardSuccessTitle';
    toast.show({ header: templateTs1(text), product: 'Wallet' });
  };
  return (
    <AddCard
      billingAddress={billingAddress}
      onEditBillingAddress={(address) => navigation.navigate('AddCardBillingAddress', { address })}
      enableDefaultCardToggle={hasOtherCard}
      enableSpeedBump
      onSuccess={goOn}
      product="Wallet"
      testID="wallet-add-card-entry"
    />
  );
}
