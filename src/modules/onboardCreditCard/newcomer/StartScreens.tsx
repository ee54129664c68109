/*
 * Opens the application: notes in the store what a link carries, then introduces the card or sends
 * the visitor to the firm offer. The landing page writes flow, lead id, user id and signature, so
 * that later pages can read them from the store. The interstitial clears what belongs to a firm
 * offer before leading to the same name page. Both draw the same introduction, filled from the
 * shared constants.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { updatePartner } from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { useAppDispatch } from '@/core/store/hooks';
import {
  updateApplicationLeadId,
  updateCreditCardApplicationFlow,
  updateQuickScreenSig,
  updateQuickScreenUserId,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import '@/domain/creditCard/sharedConstants';
import { OnboardingInterstitialTemplate } from '../offer/interstitial/OnboardingInterstitialTemplate';
import type { CreditCardOnboardingRoutes } from '../routes';

type Props<Name extends keyof CreditCardOnboardingRoutes> = NativeStackScreenProps<
  CreditCardOnboardingRoutes,
  Name
>;

/** Notes whom a link brings. Who has a firm offer sees that; everybody else, what the card can do. */
export function CreditCardOrganicOnboardingLandingScreen({
  navigation,
  route: { params = {} },
}: Props<'CreditCardOrganicOnboardingLandingScreen'>) {
  const dispatch = useAppDispatch();
  const {
    creditCardApplicationFlow: flow,
    grvTransactionId,
    creditCardQuickscreenUserId: userId,
    creditCardQuickscreenSig: sig,
  } = params;
  // Takes all three: QUICK_SCREEN with a user id but no signature counts as no firm offer, so the
  // flow is stored as PRE_QUALIFICATION and the introduction shows.
  const hasFirmOffer = flow === 'QUICK_SCREEN' && Boolean(userId && sig);

  // A layout effect runs before the screen is painted, so the store is filled early. Missing
  // params write undefined, which wipes values left by an earlier link.
  useLayoutEffect(() => {
    // Without the offer's address, it can still be applied for.
    const isLost = flow === 'QUICK_SCREEN' && !hasFirmOffer;
    dispatch(updateCreditCardApplicationFlow(isLost ? 'PRE_QUALIFICATION' : flow));
    dispatch(updateApplicationLeadId(grvTransactionId || undefined));
    dispatch(updateQuickScreenUserId(userId || undefined));
    dispatch(updateQuickScreenSig(sig || undefined));
  }, [dispatch, flow, grvTransactionId, userId, sig, hasFirmOffer]);

  // Replaces rather than navigates: going back from the offer would otherwise land on this page,
  // which has nothing to draw.
  useLeadOn(hasFirmOffer, () => navigation.replace('CreditCardOnboardingFOOCScreen'));

  return hasFirmOffer ? null : (
    <Introduction onContinue={() => navigation.navigate('CreditCardOnboardingNameScreen')} />
  );
}

/** No firm offer leads here: one whose link was followed earlier has no part in this application. */
export function CreditCardOnboardingInterstitialScreen({
  navigation,
}: Props<'CreditCardOnboardingInterstitialScreen'>) {
  const dispatch = useAppDispatch();
  return (
    <Introduction
      onContinue={() => {
        // All four go in before the name page opens, so the application begun there doesn't carry
        // the old offer. The lead id is left as it was.
        dispatch(updatePartner(Partner.VANTU));
        dispatch(updateCreditCardApplicationFlow('PRE_QUALIFICATION'));
        dispatch(updateQuickScreenUserId(undefined));
        dispatch(updateQuickScreenSig(undefined));
        navigation.navigate('CreditCardOnboardingNameScreen');
      }}
    />
  );
}

function Introduction({ onContinue }: { onContinue: () => void }) {
  const { data, isLoading } = useGetConstantsQuery();
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <OnboardingInterstitialTemplate
      constants={data?.credit_card}
      onContinue={async () => onContinue()}
      testID="credit-card"
    />
  );
}
