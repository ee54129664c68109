import { VerifyIdentityTemplate } from '@/components/onboarding/stepUps/VerifyIdentityTemplate';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import {
  IDVFailedError,
  isIDVCancelledError,
  isIDVFailedError,
} from '@/core/identityCheck/idvErrors';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type Decision, decisionOf } from '@/domain/creditCard/application/decisionRoutes';
import { useTellFailure } from '../stack/useTellFailure';
import { useCreditCardVerifyIdentity } from './useCreditCardVerifyIdentity';
import './strings';

interface Props {
  onDecided: (decision: Decision) => void;
  /** The way out for who has to be checked elsewhere. */
  onLeave: () => unknown;
  /** The screen's name in the logs. */
  loggerNamespace: string;
  testID: string;
}

/** Has an applicant's identity checked. Whoever breaks it off stays, and can start again. */
export function VerifyIdentity({ onDecided, onLeave, loggerNamespace, testID }: Props) {
  const logger = baseLogger.extend(loggerNamespace);
  const { verifyIdentity, isPersonaInquiryInProgress } = useCreditCardVerifyIdentity();
  const tellFailure = useTellCheckFailure();
  const runOneAtATime = useOneAtATime();
  useLoader({ isLoading: isPersonaInquiryInProgress, variant: 'transparent' });

  const verify = async () => {
    try {
      const decision = decisionOf(await verifyIdentity());
      // The card's bank wants another check.
      if (decision.page === 'VerifyIdentity') throw new IDVFailedError('Invalid application state');
      onDecided(decision);
    } catch (error) {
      if (isIDVCancelledError(error)) {
        logger.info('Identity verification was canceled by the user');
        return;
      }
      logger.error('Failed identity verification', { err: error });
      tellFailure(error);
    }
  };
  return (
    <VerifyIdentityTemplate
      product="CreditCard"
      analytics="CreditCardVerifyIdentityButton"
      onButtonPress={() => runOneAtATime(verify)}
      onLeave={onLeave}
      testID={`${testID}-verify-identity`}
    />
  );
}

function useTellCheckFailure() {
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  return (error: unknown) => {
    if (isIDVFailedError(error)) {
      dispatch(
        showErrorModal({
          product: 'CreditCard',
          headerText: templateTs1('onboardingIdentityCheckFailedHeader'),
          subheaderText: templateTs1('onboardingIdentityCheckFailedBody'),
        }),
      );
    } else if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION') {
      dispatch(
        showErrorModal({
          product: 'CreditCard',
          headerText: templateTs1('creditCardOnboardingNotDecidedHeader'),
          subheaderText: templateTs1('creditCardOnboardingNotDecidedSubheader'),
        }),
      );
    } else tellFailure(error);
  };
}
