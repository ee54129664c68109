import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { AddDebitCardForm } from './AddDebitCardForm';
import type { DebitCardRoutes } from './routes';
import { OTPStepUpModal } from './stepUp/OTPStepUpModal';
import { useAddDebitCard } from './useAddDebitCard';

type Props = NativeStackScreenProps<DebitCardRoutes, 'AddDebitCardScreen'>;

export function AddDebitCardScreen({ navigation, route }: Props) {
  const flow = route.params ?? {};
  const asksForAddress = useBooleanFlag('debit-card-address-confirmation-enabled');
  const { add, isAdding, stepUp } = useAddDebitCard(flow);
  return (
    <>
      <AddDebitCardForm
        handleOnSubmit={() =>
          asksForAddress ? navigation.navigate('DebitCardAddressConfirmationScreen', flow) : add()
        }
        isGetWalletDeviceLoading={isAdding}
        product={flow.product ?? 'Cash'}
      />
      {stepUp ? <OTPStepUpModal {...stepUp} /> : null}
    </>
  );
}
