import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { startTimeTracking } from '@/core/monitoring/timeTrackers';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { loanAtTill } from '@/domain/posLoan/loanAtTill';
import { type PosLoanKey, useLazyGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import {
  useCreatePosLoanApplicationMutation,
  useStartPosLoanMutation,
} from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import {
  clearPosLoanOnboardingState,
  selectPosLoanIdV2,
  selectPosLoanOnboarding,
  updatePosLoanIdV2,
} from '@/domain/posLoan/posLoanOnboardingSlice';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { WorkingPage } from '../WorkingPage';

/** Begins the application that the partner has prepared, or goes on with it where it stands. */
export function PosLoanOnboardingStartApplicationScreen() {
  const { open, openNext, openError } = useNextPosLoanPage();
  const begin = useBegin();
  const dispatch = useAppDispatch();
  const getLoanId = useLazySelector(selectPosLoanIdV2);
  return (
    <WorkingPage
      task={async () => {
        startTimeTracking({ key: 'PayLaterCompletion', stopManually: true });
        try {
          await openNext(await begin());
        } catch (error) {
          const isKept = loanAtTill.read() !== undefined && loanAtTill.read() === getLoanId();
          if (isPosLoanOnboardingForbiddenUserError(error) && isKept) {
            // Somebody else has shopped in this tab before.
            loanAtTill.forget();
            dispatch(clearPosLoanOnboardingState());
            open({ name: 'PosLoanInStoreLoanAmountScreen' }, 'alone');
          } else if (isPosLoanOnboardingForbiddenUserError(error)) {
            open({ name: 'PosLoanOnboardingUnassociatedUserModal' });
          } else openError('Error handle start pos loan', error);
        }
      }}
    />
  );
}

function useBegin() {
  const getOnboarding = useLazySelector(selectPosLoanOnboarding);
  const [getPosLoan] = useLazyGetPosLoanQuery();
  const [startPosLoan] = useStartPosLoanMutation();
  const create = useCreate();
  return async () => {
    const { posLoanId, idToken } = getOnboarding();
    const { application } = posLoanId ? await getPosLoan({ posLoanId }).unwrap() : await create();
    if (application.state !== 'OPEN') return application;
    const loan: PosLoanKey = { posLoanId: application.application_id };
    const started = await startPosLoan({ ...loan, idToken })
      .unwrap()
      .catch(failedTo('Error starting pos loan', loan));
    logger.info('Pay Later Onboarding - Success - Start Application', {
      ...loan,
      state: started.application.state,
    });
    return started.application;
  };
}

const failedTo =
  (message: string, loan: PosLoanKey) =>
  (error: unknown): never => {
    logger.error(`Pay Later Onboarding - Failure - ${message}`, { error, ...loan });
    throw error;
  };

/** At the till, and for whoever asks what they could borrow, the partner has prepared nothing. */
function useCreate() {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectPosLoanOnboarding);
  const getChannel = useLazySelector(selectPartnerChannel);
  const [createPosLoan] = useCreatePosLoanApplicationMutation();
  return async () => {
    const { loanAmount, idToken, shopperContext } = getOnboarding();
    const reply = await createPosLoan({
      partner_channel: getChannel(),
      // A link may say anything, or nothing.
      loan_amount: Number(loanAmount) || undefined,
      id_token: idToken,
      shopper_context: shopperContext,
    }).unwrap();
    dispatch(updatePosLoanIdV2(reply.application.application_id));
    return reply;
  };
}
