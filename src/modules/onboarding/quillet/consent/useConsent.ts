import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { updateQuilletContext } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  getConsentStatusSelect,
  useGetConsentStatusQuery,
  useGrantConsentMutation,
} from '@/domain/onboarding/quillet/consentApi';
import type { OnboardingRoutes } from '../../routes';

const logger = baseLogger.extend('CHECK_DEPOSIT_ONBOARDING');

/** The desk may still be saying what the customer came for. */
const CONTEXT_INTERVAL_MS = 3000;
const CONTEXT_LIMIT_MS = 30_000;

/** What the service desk asks the customer to agree to, and the way on once they have. */
export function useConsent(consent_id: string) {
  const navigation = useNavigation<NavigationProp<OnboardingRoutes>>();
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => getConsentStatusSelect(state, { consent_id }));
  const isAwaitingContext = held?.status === 'PENDING' && !held.context;
  const isContextLate = useIsLate(isAwaitingContext);
  const isLoadingContext = isAwaitingContext && !isContextLate;
  const query = useGetConsentStatusQuery(
    { consent_id },
    {
      refetchOnMountOrArgChange: true,
      pollingInterval: isLoadingContext ? CONTEXT_INTERVAL_MS : 0,
    },
  );
  const { data: consent, error, refetch } = query;
  const status = isGone(error) ? 'EXPIRED' : consent?.status;
  const context = consent?.context;

  useEffect(() => {
    if (context) dispatch(updateQuilletContext(context));
  }, [context, dispatch]);

  const [grantConsent, { isLoading: isGranting }] = useGrantConsentMutation();
  const runOneAtATime = useOneAtATime();
  const goOn = () =>
    runOneAtATime(async () => {
      if (!consent) return;
      try {
        if (consent.status !== 'GRANTED') {
          logger.info('Attempting to grant consent for check deposit onboarding.');
          await grantConsent({ consent_id }).unwrap();
        }
      } catch (error) {
        logger.error('Failed to accept consent for check deposit onboarding.', { error });
        return;
      }
      logger.info('Successfully granted consent for check deposit onboarding.');
      navigation.navigate('StartPhonePasswordlessOnboardingScreen', {
        phoneNumber: consent.phone_number,
      });
    });

  // Whoever agreed on an earlier visit isn't asked again. Whoever comes back here from the phone
  // number meant to.
  const wasMet = useRef(false);
  const meet = useEffectEvent((found: string) => {
    if (found === 'GRANTED' && !wasMet.current) void goOn();
    if (found !== 'GRANTED' && found !== 'PENDING') {
      navigation.reset({ index: 0, routes: [{ name: 'QuilletOnboardingConsentExpiredScreen' }] });
    }
    wasMet.current = true;
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (status && isFocused) meet(status);
  }, [status, isFocused]);

  return {
    consent,
    goOn,
    isGranting,
    isLoading: query.isLoading || isLoadingContext,
    retry: refetch,
    isRetrying: query.isFetching,
  };
}

/** The back end knows no such consent, or none any more. */
const isGone = (error?: object) =>
  error !== undefined && 'status' in error && (error.status === 404 || error.status === 410);

function useIsLate(isWaiting: boolean): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLate(true), CONTEXT_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isLate;
}
