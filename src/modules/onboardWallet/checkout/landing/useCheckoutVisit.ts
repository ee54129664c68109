import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { showNetworkAwareError } from '@/core/device/network';
import { toPhoneNumber } from '@/core/format/phone';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { useCreateReferral } from '@/domain/onboarding/wallet/useReferral';
import { useSendWalletCode } from '@/domain/onboarding/wallet/useSendWalletCode';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import { selectTamloEcommManageMode } from '@/domain/wallet/tamloSlice';
import type { WalletOnboardingRoutes } from '../../routes';
import { useOpenFirstStep } from './useOpenFirstStep';

/** Notes where the shopper comes from, and has them prove the phone number that the partner knows. */
export function useCheckoutVisit() {
  const { createReferral, showCreateReferralError } = useCreateReferral();
  /** Empty where the partner knows none; absent until it has told. */
  const [knownNumber, setKnownNumber] = useState<string>();
  const phoneNumber = knownNumber ?? '';
  const [isBusy, setIsBusy] = useState(false);
  const dispatch = useAppDispatch();
  const sendCode = useSendWalletCode();
  const openFirstStep = useOpenFirstStep();
  const openSignIn = useOpenSignIn();
  const runAlone = useOneAtATime();
  const hasProvenNumber = useRef(false);

  const begin = useEffectEvent(async () => setKnownNumber(toPhoneNumber(await createReferral())));
  useEffect(() => void begin(), []);

  const leadOn = async () => {
    await openFirstStep();
    hasProvenNumber.current = true;
  };
  /** With the number that the partner knows, or another that the shopper typed. */
  const goOn = (number = phoneNumber) =>
    runAlone(async () => {
      setIsBusy(true);
      try {
        // Whoever came back here needs no other code.
        if (hasProvenNumber.current) await openFirstStep();
        else if (!number || (await sendCode(number))) openSignIn(number, leadOn);
      } catch {
        await dispatch(showNetworkAwareError());
      } finally {
        setIsBusy(false);
      }
    });
  return {
    phoneNumber,
    goOn,
    isBusy: isBusy || knownNumber === undefined,
    hasFailed: showCreateReferralError,
  };
}

/** Gives a function that opens the sign-in where the code is asked for, once it was sent. */
function useOpenSignIn() {
  const navigation = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const dispatch = useAppDispatch();
  const auth = useAuthForOnboardingContext();
  const productType = PRODUCT_TYPES.TAMLO;
  // The partner vouches for the number of whoever manages their cards: it stays.
  const isManaging = useAppSelector(selectTamloEcommManageMode) === true;

  return (phoneNumber: string, leadOn: () => Promise<void>) => {
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: leadOn,
      onUnrecoverableError: () => void dispatch(showErrorModal()),
      onExistingUserEnteredPasscode: leadOn,
      onExistingUserEnteredNonPasscodeSecondFactor: leadOn,
    });
    auth.setAuthForOnboardingProduct(productType);
    auth.setAuthForOnboardingLogger(logger);
    navigation.navigate('AuthForOnboarding', {
      step: 0,
      totalSteps: 0,
      prefilledPhoneNumber: phoneNumber,
      ...(phoneNumber && {
        screen: 'OnboardingCompletePasswordless',
        params: { phoneNumber, productType },
        // The way back leads to the number, where it may be changed.
        initial: isManaging,
      }),
    });
  };
}
