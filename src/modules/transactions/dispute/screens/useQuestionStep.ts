import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useAppDispatch } from '@/core/store/hooks';
import type { DisputeIntakeQuestion } from '@/domain/customerService/endpoints';
import '@/modules/webView/routes';
import { toPicks } from '../form/answers';
import type { SelectOptionPayload } from '../form/formReducer';
import { getQuestionAfter } from '../form/questionTree';
import { useNextQuestion } from '../form/useNextQuestion';
import { type PickPayload, useSelectedValue } from '../form/useSelectedValue';
import { useTransactionDisputeForm } from '../form/useTransactionDisputeForm';
import {
  type MessageResult,
  useTransactionDisputeFormSubmit,
} from '../form/useTransactionDisputeFormSubmit';
import { explainSubmitFailure } from './explainSubmitFailure';

export type QuestionStepProps = {
  formQuestion?: DisputeIntakeQuestion;
  isCompleted: boolean;
  onSelectOption: (payload: SelectOptionPayload) => void;
  onNavigate: (question: DisputeIntakeQuestion) => void;
  onShowInfo: (result: MessageResult) => void;
  onBeforeOpenUrl: () => void;
};

/** Takes the answer to one question, then goes on to the next or sends the form. */
export function useQuestionStep({ formQuestion, isCompleted, ...screen }: QuestionStepProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { formState, submission } = useTransactionDisputeForm();
  const [selection, select] = useSelectedValue({ fieldType: formQuestion?.field_type });
  const { nextQuestion: followUp } = useNextQuestion({ currentAnswer: selection });
  const { form, selectedAnswers } = formState;
  const nextQuestion =
    followUp ?? getQuestionAfter(formQuestion?.id ?? '', form?.questions ?? [], selectedAnswers);

  const [submit, { isLoading: isSubmitting }] = useTransactionDisputeFormSubmit({
    onMessageResult: screen.onShowInfo,
    onUrlResult({ url }) {
      screen.onBeforeOpenUrl();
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
      screen.onSelectOption({ questionId: formQuestion.id, answer: selection });
      if (nextQuestion) screen.onNavigate(nextQuestion);
      else setSubmitPresses((presses) => presses + 1);
    },
  };
}
