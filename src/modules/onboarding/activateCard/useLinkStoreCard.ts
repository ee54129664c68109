/*
 * Takes a store card from typed fields to a linked application in one guarded run. It reads the
 * session, gets an application, submits the card with that application's id, stores the reply and
 * moves on to the next screen. The order is fixed, because the submission needs both the access
 * token and the application_id. A refusal of the card is kept in state and handed to the caller,
 * while other failures open the shared error modal.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectChannel } from '@/core/onboarding/onboardingSelectors';
import { updateCardActivation } from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import {
  ActivateRetailCardLinkError,
  GeneralSessionError,
} from '@/domain/onboarding/onboardingErrors';
import { useHandleStartApplication } from '@/domain/onboarding/useHandleStartApplication';
import type { OnboardingRoutes } from '../routes';
import { useSubmitOnboardingLinkRetailCardVGSData } from './useSubmitOnboardingLinkRetailCardVGSData';

const logger = baseLogger.extend('OnboardingActivateCardDetails');

/** Starts the application of whoever bought a card in a store, and joins the card to it. */
export function useLinkStoreCard() {
  const { replace } = useNavigation<NativeStackNavigationProp<OnboardingRoutes>>();
  const dispatch = useAppDispatch();
  // Both getters are called when linking starts, so the application gets the UTMs and the channel
  // as they stand then, not as they were at render.
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const getChannel = useLazySelector(selectChannel);
  const startApplication = useHandleStartApplication({ maxLimitReachedReturnsLatestData: true });
  const submitCard = useSubmitOnboardingLinkRetailCardVGSData();
  const { run, isBusy } = useUninterrupted();
  const [refusal, setRefusal] = useState<ActivateRetailCardLinkError>();

  const link = async () => {
    const session = await getSession();
    // Thrown inside linkCard's try, so a missing session ends in the error modal before an
    // application is started.
    if (!session) throw new GeneralSessionError('Failed to get session');
    const { application_id } = await startApplication({
      product_intent: PRODUCT_TYPES.VANTU_BANKING,
      attribution: getUtms(),
      channel: getChannel(),
      // Name and e-mail are asked for later. The number was proven, and would be asked for again.
      predicate: ({ people: [person] }) => Boolean(person?.phone_number),
    });
    const { accessToken } = session.token;
    // The submission is awaited before dispatch runs, so a refused card leaves the stored
    // activation as it was and skips the replace below.
    dispatch(
      updateCardActivation(await submitCard({ token: accessToken, body: { application_id } })),
    );
    // The card was taken; there is nothing to come back for.
    replace('OnboardingActivateCardInfo');
  };
  const linkCard = () =>
    run(async () => {
      try {
        await link();
      } catch (error) {
        logger.error('Failed to link the card', { error });
        // The refusal stays set until the caller uses forgetRefusal; a new attempt doesn't clear
        // it.
        if (error instanceof ActivateRetailCardLinkError) setRefusal(error);
        else dispatch(showErrorModal());
      }
    });
  return { linkCard, isLinking: isBusy, refusal, forgetRefusal: () => setRefusal(undefined) };
}
