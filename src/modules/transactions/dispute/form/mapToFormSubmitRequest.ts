import type { DisputeIntakeForm, SubmittedAnswer } from '@/domain/customerService/endpoints';
import { type DisputeAnswer, isPocketSelectAnswer, toPicks } from './answers';
import type { TransactionDisputeFormState } from './formReducer';
import { getAskedQuestions } from './questionTree';

/** The pocket travels beside the form. */
function toSubmittedAnswer(pick: DisputeAnswer): SubmittedAnswer {
  if (isPocketSelectAnswer(pick)) return { id: pick.id, answer: pick.answer };
  const { questions: _, ...answer } = pick;
  return answer;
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
  const isWhole = responses.length > 0 && responses.every(({ answers }) => answers.length > 0);
  return isWhole ? { responses } : undefined;
}
