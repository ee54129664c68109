import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { startTimeTracking } from '@/core/monitoring/timeTrackers';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlowV2 } from '@/core/products/partner';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { PosLoanState } from '@/domain/posLoan/endpoints';
import { loanAtTill } from '@/domain/posLoan/loansInTab';
import { type PosLoanKey, useLazyGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import {
  useCreatePosLoanApplicationMutation,
  useStartPosLoanMutation,
} from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import {
  selectPosLoanIdV2,
  selectPosLoanOnboarding,
  updatePosLoanIdV2,
} from '@/domain/posLoan/posLoanOnboardingSlice';
import { useAskForAmount } from '../inStore/useAskForAmount';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { WorkingPage } from '../WorkingPage';

/** Nobody can go on with it, and nothing was borrowed. */
const OVER: PosLoanState[] = ['EXPIRED', 'WITHDRAWN', 'FAILED'];

/** Begins the application that the partner has prepared, or goes on with it where it stands. */
export function PosLoanOnboardingStartApplicationScreen() {
  const { open, openNext, openError } = useNextPosLoanPage();
  const begin = useBegin();
  const getLoanId = useLazySelector(selectPosLoanIdV2);
  const askForAmount = useAskForAmount();
  return (
    <WorkingPage
      task={async () => {
        startTimeTracking({ key: 'PayLaterCompletion', stopManually: true });
        const loanId = getLoanId();
        const isFromBefore = loanId !== undefined && loanAtTill.read() === loanId;
        try {
          const application = await begin();
          if (isFromBefore && OVER.includes(application.state)) askForAmount();
          else await openNext(application);
        } catch (error) {
          if (!isPosLoanOnboardingForbiddenUserError(error)) {
            openError('Error handle start pos loan', error);
          } else if (isFromBefore) {
            // Somebody else has shopped in this tab.
            askForAmount();
          } else open({ name: 'PosLoanOnboardingUnassociatedUserModal' });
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
    if (isPosLoanInStoreFlowV2(getChannel())) loanAtTill.keep(reply.application.application_id);
    return reply;
  };
}
