import { useState } from 'react';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ESimService } from '@/domain/wireless/ESimService';
import { isPlanBought } from '@/domain/wireless/planStage';
import { readSubscription } from '@/domain/wireless/subscriptionCommands';
import { useCreateAccountMutation } from '@/domain/wireless/wirelessApi';
import type { WirelessNavigation } from '../routes';
import './strings';

/** Begins the sign-up, or takes the customer to where an earlier one has led. */
export function useStartSignUp(navigation: WirelessNavigation) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const runAlone = useOneAtATime();
  const [isStarting, setIsStarting] = useState(false);
  const [createAccount] = useCreateAccountMutation();

  async function begin() {
    // Nobody should pay for a line that their phone can't use.
    if (!(await ESimService.isEuiccSupported())) {
      navigation.navigate('ESimIncompatible');
      return;
    }
    const { wireless_id: wirelessId } = await createAccount().unwrap();
    const isBought = isPlanBought(await readSubscription(store, wirelessId));
    if (!navigation.isFocused()) return;
    if (isBought) navigation.navigate('Checkout', { wirelessId });
    else navigation.navigate('NumberConfirmation', { wirelessId });
  }

  const start = () =>
    runAlone(async () => {
      setIsStarting(true);
      try {
        await begin();
      } catch (error) {
        const refusal = {
          headerText: templateTs1('wirelessSignUpErrorHeader'),
          subheaderText: templateTs1('wirelessSignUpErrorBody'),
        };
        dispatch(
          showErrorModal({
            ...explainFailure(error, undefined, refusal),
            subheaderText: refusal.subheaderText,
            product: 'Wireless',
            icon: 'GenericWarningTriangle',
          }),
        );
      } finally {
        setIsStarting(false);
      }
    });
  return { start, isStarting };
}
