import { useNavigation } from '@react-navigation/native';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import {
  selectIsOrganicOnboardingFlow,
  selectPartner,
  selectPosLoanId,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { isLate, isLeft, useAwaitLoan } from '@/domain/posLoan/inApp/useAwaitLoan';
import { useDetermineState, useGetDetermineStateData } from '../nextScreen/determineState';
import { openOnboardingRoute } from '../nextScreen/openOnboardingRoute';
import { explainUndecided } from './applicationInDoubt';
import { getLoadingText } from './getLoadingText';
import { useAskForNewTerms } from './newTerms';
import { useHandleOrganicDecisioning } from './useHandleOrganicDecisioning';

/** Leads to what follows a decision; those whom a partner sent, or who hold a product, go other ways. */
export function useOpenOutcome() {
  const navigation = useNavigation();
  const isOrganic = useAppSelector(selectIsOrganicOnboardingFlow);
  const isForLoan = isPosLoanFlow(useAppSelector(selectPartner));
  const handleOrganicDecisioning = useHandleOrganicDecisioning();
  const openLoan = useOpenLoan();
  const { getNextRoute } = useDetermineState();
  const data = useGetDetermineStateData();
  const askForNewTerms = useAskForNewTerms();

  const open = async (application: OnboardingApplication) => {
    if (isOrganic) {
      await handleOrganicDecisioning({
        applicationStatus: application.status,
        decisionedApplication: application,
      });
    } else if (isForLoan) {
      await openLoan(application);
    } else {
      openOnboardingRoute(navigation, getNextRoute({ ...data, application }));
    }
  };
  return (application: OnboardingApplication) =>
    application.status === ApplicationStatus.TCsRequired
      ? askForNewTerms(() => open(application))
      : open(application);
}

const logger = baseLogger.extend('Pos Loan Onboarding');

/** Who has told who they are for a loan waits for the lender's word on that. */
function useOpenLoan() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const partner = useAppSelector(selectPartner);
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const { getNextRoute } = useDetermineState();
  const awaitLoan = useAsyncLoader(useAwaitLoan({ maxReads: 240 }), {
    variant: 'translucent',
    loadingText: getLoadingText({ partner, reachedPollingMax: false }),
  });
  return async (application: OnboardingApplication) => {
    try {
      const posLoan = await awaitLoan(
        getPosLoanId() ?? '',
        ({ state }) => state !== 'STARTED' && state !== 'PROCESSING',
      );
      openOnboardingRoute(navigation, getNextRoute({ application, posLoan }));
    } catch (error) {
      if (isLeft(error)) return;
      logger.error('POS Loan application polling failed', { error });
      if (isLate(error)) {
        // The application is in: another press waits on.
        dispatch(showErrorModal({ ...explainUndecided(), product: 'Loans' }));
        return;
      }
      openOnboardingRoute(navigation, {
        name: 'OnboardingPosLoanStack',
        params: { screen: 'PosLoanOnboardingSystemErrorScreen' },
      });
    }
  };
}
