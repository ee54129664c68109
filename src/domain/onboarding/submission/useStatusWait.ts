import { useEffect, useRef, useState } from 'react';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { makeLongPendingCheck } from '../decisions';
import { useGetPartner } from '../onboardingProducts';
import { useExitOnboarding } from '../useExitOnboarding';
import { explainUndecided } from './applicationInDoubt';
import { getLoadingText } from './getLoadingText';
import { usePollForApplicationStatus } from './usePollForApplicationStatus';

const logger = baseLogger.extend('DDA Application Submission');

/** Two minutes, and ten more for those whose decision takes longer. */
const MAX_READS = 1440;

/** The bank asks for these by letter or e-mail; the app can't take them. */
const WAITS_FOR_PAPERS: ApplicationStatus[] = [
  ApplicationStatus.DocumentReviewRequired,
  ApplicationStatus.DocumentReviewResubmissionRequired,
];
const needsPapers = ({ status }: OnboardingApplication) => WAITS_FOR_PAPERS.includes(status);

type Options = {
  isOver: (application: OnboardingApplication) => boolean;
  onOver: (application: OnboardingApplication) => void;
};

/**
 * Waits under the loader for what becomes of a submitted application. One that the bank takes its time over is left, as
 * it goes on without the customer.
 */
export function useStatusWait({ isOver, onOver }: Options) {
  const dispatch = useAppDispatch();
  const { partner } = useGetPartner();
  const { exitOnboarding } = useExitOnboarding({ partner });
  const [isDelayed, setIsDelayed] = useState(false);
  const isLongPending = useRef(makeLongPendingCheck());
  const { isPolling, setIsPolling, setIsFinished, iteration } = usePollForApplicationStatus({
    applicationId: useAppSelector(selectApplicationId) ?? '',
    predicate: (application) =>
      application !== undefined &&
      (needsPapers(application) || isOver(application) || isLongPending.current(application)),
    onPredicateSatisfied(application) {
      // Later readings of the application are no new end.
      setIsFinished(false);
      if (!application) return;
      if (needsPapers(application) || isLongPending.current(application)) giveUp.current();
      else onOver(application);
    },
    onReachedPollingMax: () => setIsDelayed(true),
  });
  useLoader({
    isLoading: isPolling,
    variant: 'translucent',
    loadingText: getLoadingText({ partner, reachedPollingMax: isDelayed }),
  });

  const giveUp = useLatestRef(() => {
    setIsPolling(false);
    dispatch(showErrorModal(explainUndecided()));
    exitOnboarding();
  });
  // The loader would hold it for as long as it shows.
  useBackPress(isPolling && isDelayed, () => giveUp.current());
  const isTooLong = isPolling && iteration >= MAX_READS;
  useEffect(() => {
    if (!isTooLong) return;
    logger.error('Application never transitioned to a decisioned status.');
    giveUp.current();
  }, [isTooLong, giveUp]);

  const start = () => {
    isLongPending.current = makeLongPendingCheck();
    setIsDelayed(false);
    setIsFinished(false);
    setIsPolling(true);
  };
  return { start, isWaiting: isPolling };
}
