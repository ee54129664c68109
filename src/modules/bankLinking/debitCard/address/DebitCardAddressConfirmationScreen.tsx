/*
 * Shows the address that goes with a new card and sends the card once the customer confirms. The
 * route's parameters carry both the address and the purpose of the card. The purpose goes to
 * useAddDebitCard, whose add and isAdding drive the page and whose stepUp lays the code modal over
 * it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CardAddressPage } from '@/components/cardAddress/CardAddressPage';
import type { DebitCardRoutes } from '../routes';
import { OTPStepUpModal } from '../stepUp/OTPStepUpModal';
import { useAddDebitCard } from '../useAddDebitCard';

type Props = NativeStackScreenProps<DebitCardRoutes, 'DebitCardAddressConfirmationScreen'>;

/** Sends the card from the screen before, with the address that its bank knows. */
export function DebitCardAddressConfirmationScreen({ navigation, route }: Props) {
  // The address is split off because the hook wants just the flow.
  const { address, ...flow } = route.params;
  const { add, isAdding, stepUp } = useAddDebitCard(flow, { sendsCardOfScreenBefore: true });
  return (
    <>
      <CardAddressPage
        address={address}
        product={flow.product ?? 'Cash'}
        isAdding={isAdding}
        onAdd={add}
        onEdit={(known) => navigation.navigate('EditDebitCardMailingAddress', { address: known })}
        analytics={['DebitCardAddressConfirmationContinueTap']}
        testID="debit-card-address-confirmation"
      />
      {stepUp ? <OTPStepUpModal {...stepUp} /> : null}
    </>
  );
}
