/*
 * Turns the answers given so far into a request, sends it, and tells the screen what came of it.
 * submit moves the submission to 'sending', waits for the outcome, moves on to the stage that
 * outcome stands for, and then calls one of the callbacks. The stage and the key come from the
 * form context, not from this hook, so the screens of one form share them. Nothing is moved or
 * called once the form is dropped.
 */
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { isNotSent } from '@/core/api/lostReply';
import { readChanged } from '@/core/api/readChanged';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useSubmitDisputeIntakeFormMutation } from '@/domain/disputes/disputesApi';
import type {
  DisputeIntakeForm,
  DisputeIntakeStatus,
  DisputeIntakeSubmitResult,
  SubmittedAnswer,
} from '@/domain/disputes/endpoints';
import { type DisputeAnswer, isPocketSelectAnswer, toPicks } from './answers';
import type { TransactionDisputeFormState } from './formReducer';
import { getAskedQuestions } from './questionTree';
import { logger, useTransactionDisputeForm } from './TransactionDisputeFormProvider';
import { type SubmitFailure, stageAfterError } from './useSubmission';

export type MessageResult = { status: DisputeIntakeStatus; title: string; message: string };

type Callbacks = {
  onError: (failure: SubmitFailure) => void;
  onMessageResult: (result: MessageResult) => void;
  onUrlResult: (result: { status: DisputeIntakeStatus; url: string }) => void;
};

/**
 * Has the shape RTK Query gives a request that got no reply, so stageAfterError can treat it as
 * one.
 */
const NO_ANSWER = { status: 'FETCH_ERROR' };

/** Sends the form, once: from whichever of its screens, however often it is asked to. */
export function useTransactionDisputeFormSubmit(callbacks: Callbacks) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const { formState, submission, isDropped } = useTransactionDisputeForm();
  const [submitForm, request] = useSubmitDisputeIntakeFormMutation();
  const latestCallbacks = useLatestRef(callbacks);

  // Being async, this turns what toRequest throws into a rejection, so a form that can't be mapped
  // goes through onError like a failed request.
  const send = async () =>
    submitForm({ ...toRequest(formState), userId, key: submission.getKey() }).unwrap();

  const submit = async () => {
    if (submission.isLocked()) return;
    const wasSentBefore = submission.stage === 'unconfirmed';
    submission.moveTo('sending');
    const outcome = await send().then(
      (result) => ({ result }),
      // Without a network, nobody hears more of the form that was sent before.
      (error: unknown) => ({ error: wasSentBefore && isNotSent(error) ? NO_ANSWER : error }),
    );
    // Has to come before the stage, the refresh and the callbacks, as all of them would act on a
    // form that is gone.
    if (isDropped()) return;
    // An error can mean 'sent' too, as when the back end says that the key was used before.
    // Activity is then refreshed as after a reply, but onError is called.
    const stage = 'result' in outcome ? 'sent' : stageAfterError(outcome.error);
    submission.moveTo(stage);
    if (stage === 'sent') refreshActivity(dispatch, formState.selectedPocketId);
    if ('result' in outcome) report(outcome.result, latestCallbacks.current);
    else latestCallbacks.current.onError(outcome);
  };

  // isLoading comes after the spread to replace the mutation's own, which knows only of requests
  // made through this one hook call.
  return [submit, { ...request, isLoading: submission.stage === 'sending' }] as const;
}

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

/** Nothing while a question of the back end's is unanswered. */
export function mapToFormSubmitRequest({
  form,
  selectedAnswers,
}: TransactionDisputeFormState): DisputeIntakeForm | undefined {
  const responses = getAskedQuestions(form?.questions ?? [], selectedAnswers).map(({ id }) => ({
    question_id: id,
    answers: toPicks(selectedAnswers[id]).map(toSubmittedAnswer),
  }));
  // every() is true for an empty list, hence the check on length: no questions gives undefined,
  // not an empty form. With two questions asked and one answered, the answer counts are 1 and 0,
  // and the result is undefined as well.
  const isWhole = responses.length > 0 && responses.every(({ answers }) => answers.length > 0);
  return isWhole ? { responses } : undefined;
}

/** The pocket travels beside the form. */
function toSubmittedAnswer(pick: DisputeAnswer): SubmittedAnswer {
  if (isPocketSelectAnswer(pick)) return { id: pick.id, answer: pick.answer };
  // A picked option carries the questions that follow from it; they are taken out, and the rest of
  // the option is sent.
  const { questions: _, ...answer } = pick;
  return answer;
}

/** The form itself isn't fit to be sent. */
class DisputeTransactionFormError extends Error {
  override readonly name = 'DisputeTransactionFormError';

  constructor(
    message: string,
    readonly type: 'FORM_NOT_SET' | 'ANSWERS_NOT_MAPPED',
    cause?: unknown,
  ) {
    // Only a real Error is handed on as the cause, while the log gets whatever was given. Creating
    // the error is enough to log it.
    super(message, cause instanceof Error ? { cause } : undefined);
    logger.error(message, { type, cause });
  }
}

function report({ status, title, message, url }: DisputeIntakeSubmitResult, to: Callbacks) {
  // A message wins over a url when both came. A title without a message doesn't count, and the url
  // is tried next.
  if (title && message) to.onMessageResult({ status, message, title });
  else if (isWebAddress(url)) to.onUrlResult({ status, url });
  else to.onError('No url nor message in response');
}

/** Lists and details show what is disputed, once the ledger knows. */
function refreshActivity(dispatch: AppDispatch, pocketId?: string) {
  const mark = () =>
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: pocketId ? [pocketId] : [] });
  // Not awaited, so the customer sees the result without waiting for the refresh.
  void readChanged(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG], { mark });
}
