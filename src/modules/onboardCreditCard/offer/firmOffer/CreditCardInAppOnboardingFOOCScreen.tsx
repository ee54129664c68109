/*
 * Prepares the store for an offer shown inside the app and gives FirmOfferPage its ways out.
 * Declining goes back in the parent navigator, if there is one; applying replaces this screen, so
 * going back doesn't return to the offer.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  updateCreditCardApplicationFlow,
  updateQuickScreenSig,
  updateQuickScreenUserId,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type { CreditCardInAppOnboardingRoutes } from '../../routes';
import { useStartApplication } from '../useStartApplication';
import { FirmOfferPage } from './FirmOfferPage';

type Props = NativeStackScreenProps<
  CreditCardInAppOnboardingRoutes,
  'CreditCardInAppOnboardingFOOCScreen'
>;

/** Shows the customer the card that its bank offers them unasked. */
export function CreditCardInAppOnboardingFOOCScreen({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  // Runs after the first render and again when userId changes. The page gets userId as a prop, so
  // it has the value before the store does.
  useEffect(() => {
    dispatch(updateCreditCardApplicationFlow('QUICK_SCREEN'));
    dispatch(updateQuickScreenUserId(userId));
    // Of a letter's link that was followed before the sign-in.
    dispatch(updateQuickScreenSig(undefined));
  }, [dispatch, userId]);
  // useStartApplication is a hook: it has to be called here on every render, not inside a callback
  // or behind a condition.
  return (
    <FirmOfferPage
      userId={userId}
      onAccept={useStartApplication()}
      onDeclined={() => navigation.getParent()?.goBack()}
      onApply={() => navigation.replace('CreditCardInAppOnboardingInterstitialScreen')}
      testID="credit-card-in-app-fooc"
    />
  );
}
