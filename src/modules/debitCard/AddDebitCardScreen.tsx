/*
 * Joins the form for linking a debit card to the hook that does the linking: submitting calls add,
 * isAdding returns as the form's loading flag, and the step-up modal is mounted while the hook
 * returns stepUp.
 */
import type { RouteProp } from '@react-navigation/native';
import { AddDebitCardForm } from './AddDebitCardForm';
import type { DebitCardRoutes } from './routes';
import { OTPStepUpModal } from './stepUp/OTPStepUpModal';
import { useAddDebitCard } from './useAddDebitCard';

interface AddDebitCardScreenProps {
  route: RouteProp<DebitCardRoutes, 'AddDebitCardScreen'>;
}

export function AddDebitCardScreen({ route }: AddDebitCardScreenProps) {
  // The default reaches the form alone: the hook gets the route's own params, with no product
  // filled in.
  const { product = 'Cash' } = route.params ?? {};
  const { add, isAdding, stepUp } = useAddDebitCard(route.params ?? {});
  return (
    <>
      <AddDebitCardForm
        handleOnSubmit={() => add()}
        isGetWalletDeviceLoading={isAdding}
        product={product}
      />
      {stepUp ? <OTPStepUpModal {...stepUp} /> : null}
    </>
  );
}
