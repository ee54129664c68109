import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { isNotSent } from '@/core/api/lostReply';
import { baseLogger } from '@/core/logger/baseLogger';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationPersonTCNamesRequired } from '@/core/onboarding/onboardingSelectors';
import { usePolling } from '@/core/polling/usePolling';
import {
  filterForRequiredTCS,
  getUserTermsAndConditionsSelect,
  TC_ECBSV_NAME,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import type { AcceptedDocument } from './endpoints';
import { useAcceptTermsAndConditionsMutation } from './onboardingCommandsApi';

const ACCEPTANCE_ERROR = { error: 'TC ACCEPTANCE ERROR', status: 'CUSTOM_ERROR' } as const;

type Acceptance =
  | { data: AcceptedDocument[]; error?: undefined }
  | { data?: undefined; error: typeof ACCEPTANCE_ERROR & { isNotSent: boolean } };

/** Accepts all documents at once; one that isn't accepted fails them all. */
export function useAcceptManyTermsAndConditionsMutation() {
  const [accept, { isLoading }] = useAcceptTermsAndConditionsMutation();

  const acceptMany = async (documents: TermsReference[]): Promise<Acceptance> => {
    // Callers pass what they show, with its title and address.
    const replies = await Promise.all(
      documents.map(({ name, version }) => accept({ name, version })),
    );
    if (replies.some(({ error }) => error)) {
      return {
        error: { ...ACCEPTANCE_ERROR, isNotSent: replies.some(({ error }) => isNotSent(error)) },
      };
    }
    return { data: documents.map(({ name }, index) => ({ ...replies[index]?.data, name })) };
  };
  return [acceptMany, { isLoading }] as const;
}

const logger = baseLogger.extend('Onboarding');
const MAX_FETCHES = 20;
/** A back end that doesn't answer takes far longer over so many. */
const MAX_WAIT_MS = ONE_MIN_IN_MS;

interface Navigation {
  getState(): { index: number; routes: { name: string }[] };
  popToTop(): void;
  pop(): void;
}

interface Options {
  shouldPoll?: boolean;
  navigation: Navigation;
  userId: string;
}

/** The documents that the applicant must accept, for a screen that can't be used without them. */
export function usePollForGetUserTsCs({ shouldPoll = true, navigation, userId }: Options) {
  const dispatch = useAppDispatch();
  const required = useAppSelector(selectApplicationPersonTCNamesRequired);
  const known = useAppSelector((state) => getUserTermsAndConditionsSelect(state, { userId }));
  // What the back end asks for and doesn't list can't be shown; the application goes on without it.
  const documents = known && filterForRequiredTCS(known, required);
  const [isWanted, setIsWanted] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsWanted(true);
      return () => setIsWanted(false);
    }, []),
  );
  const isWaiting = shouldPoll && isWanted && !documents;

  const { isFetching, error, hasReachedPollingMax } = usePolling({
    query: useGetUserTermsAndConditionsQuery,
    args: { userId },
    pollingInterval: 500,
    pollingMaxIteration: MAX_FETCHES,
    continuePollingIfError: true,
    poll: isWaiting,
  });

  const giveUp = useEffectEvent(() => {
    setIsWanted(false);
    logger.error('unable to retrieve Terms and Conditions on review screen load');
    dispatch(showErrorModal());
    const { index, routes } = navigation.getState();
    if (routes[index - 1]?.name === 'OnboardingStartApplicationScreen') navigation.popToTop();
    else navigation.pop();
  });
  const isGivenUp = isWaiting && hasReachedPollingMax;
  useEffect(() => {
    if (isGivenUp) giveUp();
  }, [isGivenUp]);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => giveUp(), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return {
    termsAndConditionDocs: documents ?? [],
    /** Nothing is submitted before the documents show. */
    isWaiting: required.length > 0 && !documents,
    ecbsvRequired: required.some(({ name }) => name === TC_ECBSV_NAME),
    isPolling: isFetching,
    error,
    hasReachedPollingMax,
  };
}
