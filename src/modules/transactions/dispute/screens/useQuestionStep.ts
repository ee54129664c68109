import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { config } from '@/core/settings/config';
import { useAppDispatch } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisputeIntakeQuestion } from '@/domain/disputes/endpoints';
import { type AnswerValue, toPicks } from '../form/answers';
import type { SelectOptionPayload } from '../form/formReducer';
import { getAdditionalQuestions, getQuestionAfter } from '../form/questionTree';
import { useTransactionDisputeForm } from '../form/TransactionDisputeFormProvider';
import { type PickPayload, useSelectedValue } from '../form/useSelectedValue';
import { type SubmitFailure, stageAfterError } from '../form/useSubmission';
import {
  type MessageResult,
  useTransactionDisputeFormSubmit,
} from '../form/useTransactionDisputeFormSubmit';
import '@/modules/webView/routes';
import '../strings';

export type QuestionStepProps = {
  formQuestion?: DisputeIntakeQuestion;
  isCompleted: boolean;
  /** Picked until the customer picks something. */
  suggestion?: AnswerValue;
  onSelectOption: (payload: SelectOptionPayload) => void;
  onNavigate: (question: DisputeIntakeQuestion) => void;
  onShowInfo: (result: MessageResult) => void;
  onBeforeOpenUrl: () => void;
};

/** Takes the answer to one question, then goes on to the next or sends the form. */
export function useQuestionStep(props: QuestionStepProps) {
  const {
    formQuestion,
    isCompleted,
    suggestion,
    onShowInfo,
    onBeforeOpenUrl,
    onSelectOption,
    onNavigate,
  } = props;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { formState, submission } = useTransactionDisputeForm();
  const [selection, select] = useSelectedValue({
    fieldType: formQuestion?.field_type,
    suggestion,
  });
  const { nextQuestion: followUp } = useNextQuestion({ currentAnswer: selection });
  const { form, selectedAnswers } = formState;
  const nextQuestion =
    followUp ?? getQuestionAfter(formQuestion?.id ?? '', form?.questions ?? [], selectedAnswers);

  const [submit, { isLoading: isSubmitting }] = useTransactionDisputeFormSubmit({
    onMessageResult: onShowInfo,
    onUrlResult({ url }) {
      onBeforeOpenUrl();
      navigation.navigate('WebView', {
        screen: 'WebViewScreen',
        params: { url, trackNamePrefix: 'TransactionDispute' },
      });
    },
    onError(failure) {
      const modal = explainSubmitFailure(failure);
      if (modal) dispatch(showErrorModal(modal));
    },
  });

  // The form is sent by the render that holds the last answer, not by the press that gives it.
  const [submitPresses, setSubmitPresses] = useState(0);
  const submitIfCompleted = useEffectEvent(() => {
    if (isCompleted) void submit();
  });
  useEffect(() => {
    if (submitPresses > 0) submitIfCompleted();
  }, [submitPresses]);

  // The form would take an emptied list for an answer.
  const isAnswered = toPicks(selection).length > 0;
  return {
    selection,
    isAnswered,
    isLast: isAnswered && !nextQuestion,
    isSubmitting,
    select(pick: PickPayload) {
      if (!submission.isLocked()) select(pick);
    },
    goOn() {
      // A second press finds the next question already on top.
      if (!formQuestion || !selection || !navigation.isFocused()) return;
      onSelectOption({ questionId: formQuestion.id, answer: selection });
      if (nextQuestion) onNavigate(nextQuestion);
      else setSubmitPresses((presses) => presses + 1);
    },
  };
}

const useNextQuestion = ({ currentAnswer }: { currentAnswer?: AnswerValue }) => ({
  nextQuestion: getAdditionalQuestions(currentAnswer).at(0),
});

/** Nothing while nobody knows whether it failed at all; the form itself says so. */
function explainSubmitFailure(failure: SubmitFailure): ErrorModalPayload | undefined {
  if (typeof failure === 'string') {
    return modal('disputeIntakeFormNoResultTitle', 'disputeIntakeFormNoResultText');
  }
  const stage = stageAfterError(failure.error);
  if (stage === 'unconfirmed') return undefined;
  return stage === 'sent'
    ? modal('disputeIntakeFormAlreadySentTitle', 'disputeIntakeFormAlreadySentText')
    : modal('disputeIntakeFormNotSentTitle', 'disputeIntakeFormNotSentText');
}

const modal = (title: string, text: string): ErrorModalPayload => ({
  headerText: templateTs1(title),
  subheaderText: templateTs1(text, { phone: config.CUSTOMER_SUPPORT_PHONE }),
});
