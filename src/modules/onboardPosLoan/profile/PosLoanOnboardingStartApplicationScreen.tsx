/*
 * Runs one task behind a waiting page: it fetches the application whose id is in the onboarding
 * state, or creates one, starts it if it is still OPEN, and opens the page that fits its state.
 * useBegin does the starting and falls back on useCreate when there is nothing to start. The id in
 * the slice and the one kept in loanAtTill link the runs: they tell whether the loan was left in
 * this tab by an earlier one, in which case a dead end leads back to the question for the amount.
 */
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { startTimeTracking } from '@/core/monitoring/timeTrackers';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanEcommFlowV2, isPosLoanInStoreFlowV2 } from '@/core/products/partner';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { PosLoanApplication, PosLoanState } from '@/domain/posLoan/endpoints';
import { loanAtTill } from '@/domain/posLoan/loansInTab';
import { useLazyGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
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
  const [getPosLoan] = useLazyGetPosLoanQuery();
  const begin = useBegin();
  const getLoanId = useLazySelector(selectPosLoanIdV2);
  const askForAmount = useAskForAmount();
  return (
    <WorkingPage
      task={async () => {
        startTimeTracking({ key: 'PayLaterCompletion', stopManually: true });
        const loanId = getLoanId();
        // Settled before begin runs, because creating a loan in the store flow writes the new id
        // to both places. Compared afterwards, a brand new loan would look like one from before.
        const isFromBefore = loanId !== undefined && loanAtTill.read() === loanId;
        // Names the step that is under way, for openError in the catch below. It changes just
        // before begin is called, so a failed fetch and a failed start are reported in different
        // words.
        let failure = 'Failed to get the pos loan from the endpoint';
        try {
          const known = loanId
            ? (await getPosLoan({ posLoanId: loanId }).unwrap()).application
            : undefined;
          // With no id, known is undefined and begin creates an application. With an OPEN one,
          // begin starts it. In other states it is used as it stands.
          const isBegun = known && known.state !== 'OPEN';
          if (!isBegun) failure = 'Error handle start pos loan';
          const application = isBegun ? known : await begin(known);
          // An EXPIRED loan left in this tab leads to a new amount, while an EXPIRED one that came
          // otherwise goes to openNext like the rest.
          if (isFromBefore && OVER.includes(application.state)) askForAmount();
          else await openNext(application);
        } catch (error) {
          if (!isPosLoanOnboardingForbiddenUserError(error)) {
            openError(error, failure);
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
  const [startPosLoan] = useStartPosLoanMutation();
  const create = useCreate();
  return async (known?: PosLoanApplication) => {
    const application = known ?? (await create());
    // A newly created application may already be past OPEN, and then there is nothing to start.
    if (application.state !== 'OPEN') return application;
    const { idToken } = getOnboarding();
    const loan = { posLoanId: application.application_id };
    const started = await startPosLoan({ ...loan, idToken })
      .unwrap()
      .catch((error) => {
        // Logs with the loan's id and throws again, so that the task's catch still decides which
        // page to open.
        logger.error('Pay Later Onboarding - Failure - Error starting pos loan', {
          error,
          ...loan,
        });
        throw error;
      });
    logger.info('Pay Later Onboarding - Success - Start Application', {
      ...loan,
      state: started.application.state,
    });
    return started.application;
  };
}

/** At the till, and for whoever asks what they could borrow, the partner has prepared nothing. */
function useCreate() {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectPosLoanOnboarding);
  const getChannel = useLazySelector(selectPartnerChannel);
  const [createPosLoan] = useCreatePosLoanApplicationMutation();
  return async () => {
    // The shop would know nothing of it, and its order would stay unpaid.
    if (isPosLoanEcommFlowV2(getChannel())) throw new Error('The link names no application');
    const { loanAmount, idToken, shopperContext } = getOnboarding();
    // An amount of "250" is sent as 250, whereas "abc" gives NaN and "0" gives 0, and both of
    // these are left out as undefined.
    const { application } = await createPosLoan({
      partner_channel: getChannel(),
      // A link may say anything, or nothing.
      loan_amount: Number(loanAmount) || undefined,
      id_token: idToken,
      shopper_context: shopperContext,
    }).unwrap();
    // Stored before the application is started. If starting fails, a later run finds this id and
    // goes on with the same application instead of creating a second one.
    dispatch(updatePosLoanIdV2(application.application_id));
    if (isPosLoanInStoreFlowV2(getChannel())) loanAtTill.keep(application.application_id);
    return application;
  };
}
