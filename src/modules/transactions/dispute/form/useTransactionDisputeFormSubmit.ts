import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useSubmitDisputeIntakeFormMutation } from '@/domain/customerService/customerServiceApi';
import type {
  DisputeIntakeStatus,
  DisputeIntakeSubmitResult,
} from '@/domain/customerService/endpoints';
import { askAgain, isReplyLost } from '@/domain/transfers/execution/lostReplies';
import { DisputeTransactionFormError } from './DisputeTransactionFormError';
import type { TransactionDisputeFormState } from './formReducer';
import { mapToFormSubmitRequest } from './mapToFormSubmitRequest';
import { refreshActivity } from './refreshActivity';
import { type SubmitFailure, stageAfterError } from './submitFailures';
import { isUnderWay } from './useSubmission';
import { useTransactionDisputeForm } from './useTransactionDisputeForm';

export type MessageResult = { status: DisputeIntakeStatus; title: string; message: string };

type Callbacks = {
  onError: (failure: SubmitFailure) => void;
  onMessageResult: (result: MessageResult) => void;
  onUrlResult: (result: { status: DisputeIntakeStatus; url: string }) => void;
};

function toRequest(state: TransactionDisputeFormState) {
  if (!state.form) throw new DisputeTransactionFormError('Form state is not set', 'FORM_NOT_SET');
  const form = mapToFormSubmitRequest(state);
  if (!form || !state.claimId) {
    throw new DisputeTransactionFormError(
      'Could not map form responses to submit request',
      'ANSWERS_NOT_MAPPED',
    );
  }
  return { form, claimId: state.claimId, pocketId: state.selectedPocketId };
}

function report({ status, title, message, url }: DisputeIntakeSubmitResult, to: Callbacks) {
  if (title && message) to.onMessageResult({ status, message, title });
  else if (isWebAddress(url)) to.onUrlResult({ status, url });
  else to.onError('No url nor message in response');
}

/** Sends the form, once: from whichever of its screens, however often it is asked to. */
export function useTransactionDisputeFormSubmit(callbacks: Callbacks) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const { formState, submission, isDropped } = useTransactionDisputeForm();
  const [submitForm, request] = useSubmitDisputeIntakeFormMutation();
  const latestCallbacks = useLatestRef(callbacks);

  const send = async () => {
    const args = { ...toRequest(formState), userId };
    const ask = () => submitForm(args).unwrap();
    return ask().catch((error) => {
      if (!isReplyLost(error) || isDropped()) throw error;
      submission.moveTo('checking');
      return askAgain(ask);
    });
  };

  const submit = async () => {
    if (submission.isLocked()) return;
    submission.moveTo('sending');
    const outcome = await send().then(
      (result) => ({ result }),
      (error: unknown) => ({ error }),
    );
    if (isDropped()) return;
    const stage = 'result' in outcome ? 'sent' : stageAfterError(outcome.error);
    submission.moveTo(stage);
    if (stage === 'sent') void refreshActivity(dispatch, formState.selectedPocketId);
    if ('result' in outcome) report(outcome.result, latestCallbacks.current);
    else latestCallbacks.current.onError(outcome);
  };

  return [submit, { ...request, isLoading: isUnderWay(submission.stage) }] as const;
}
