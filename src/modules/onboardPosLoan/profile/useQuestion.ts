import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import {
  addPosLoanKYCPageToVisitedPages,
  movePosLoanKYCVisitedPagesPositionForward,
  selectPosLoanOnboarding,
  setPosLoanKYCLandingPage,
} from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectPosLoanApplicationV2 } from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanOnboardingRoute } from '@/domain/posLoan/routes';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { type Answers, nameSubject, useSaveAnswers } from './useSaveAnswers';

type Page = Extract<
  PosLoanOnboardingRoute['name'],
  | 'PosLoanOnboardingFirstLastNameScreen'
  | 'PosLoanOnboardingContactInfoScreen'
  | 'PosLoanOnboardingIdentityScreen'
  | 'PosLoanOnboardingSsnScreen'
>;

/**
 * Gives what the button of a question does: it saves the answers and leads on. Whoever went back sees the pages
 * after it again, one by one, before they come to the next question.
 */
export function useQuestion(page: Page) {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectPosLoanOnboarding);
  const getApplication = useLazySelector(selectPosLoanApplicationV2);
  const { startTimeTracking } = useTimeTracker();
  const { open, openNext, openError } = useNextPosLoanPage();
  const save = useSaveAnswers();
  // Also when the shopper has come back to it.
  useFocusEffect(
    useCallback(() => void dispatch(setPosLoanKYCLandingPage(page)), [dispatch, page]),
  );

  const goOn = async () => {
    const { visitedPages, visitedPagesPosition } = getOnboarding().posLoanKYCNavigation;
    dispatch(movePosLoanKYCVisitedPagesPositionForward());
    const later = visitedPages[visitedPagesPosition + 1];
    if (later) return open({ name: later as Page });
    if (!visitedPages.includes(page)) dispatch(addPosLoanKYCPageToVisitedPages(page));
    const application = getApplication();
    if (!application) throw new Error('The application is gone');
    await openNext(application);
  };

  return async (answers: Answers) => {
    startTimeTracking('Submit', { eventContext: 'Pay Later Onboarding' });
    // The blank at its end belongs to it: alarms go by the very words.
    const failure = `Update profile ${nameSubject(answers)} failed `;
    try {
      await save(answers);
    } catch (error) {
      logger.error(`Pay Later Onboarding - Failure - ${failure}`, { error });
      // Of a command that failed the shopper has heard already.
      if (error instanceof PollingError) dispatch(showErrorModal());
      return;
    }
    await goOn().catch((error) => openError(error, failure));
  };
}
