import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import type { PollingQueryError } from '@/core/polling/PollingError';
import { usePollingWithPredicate } from '@/core/polling/usePolling';
import { useGetApplicationQuery } from '../applicationsApi';

type Seen = (data?: OnboardingApplication, currentData?: OnboardingApplication) => void;

type Options = {
  applicationId: string;
  predicate: (data?: OnboardingApplication, currentData?: OnboardingApplication) => boolean;
  onPredicateSatisfied?: Seen;
  continuePollingIfError?: boolean;
  /** After two minutes; the poll goes on until the caller stops it. */
  onReachedPollingMax?: () => void;
  onError?: (error: PollingQueryError) => void;
};

/** Reads an application until it is in the state that a screen waits for. Only a screen in view hears of trouble. */
export function usePollForApplicationStatus(options: Options) {
  const { applicationId, continuePollingIfError = true, onReachedPollingMax, onError } = options;
  const { error, hasReachedPollingMax, ...poll } = usePollingWithPredicate({
    query: useGetApplicationQuery,
    args: { application_id: applicationId },
    pollingInterval: 500,
    pollingMaxIteration: 240,
    continuePollingIfError,
    predicate: options.predicate,
    onPredicateSatisfied: options.onPredicateSatisfied,
  });

  const isFocused = useIsFocused();
  const latest = useLatestRef({ onReachedPollingMax, onError });
  useEffect(() => {
    if (!isFocused) return;
    if (hasReachedPollingMax) latest.current.onReachedPollingMax?.();
    else if (error) latest.current.onError?.(error);
  }, [isFocused, hasReachedPollingMax, error, latest]);
  return poll;
}
