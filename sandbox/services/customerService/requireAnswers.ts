import type {
  DisputeIntakeForm,
  DisputeIntakeQuestion,
  SubmittedAnswer,
} from '../../../src/domain/customerService/endpoints';
import { typeError } from '../../framework/ApiError.ts';
import { QUESTIONNAIRE } from './questionnaire.ts';

const invalid = (question_id?: string) => typeError(400, 'INVALID_FORM', { question_id });

/** All that was picked, when the form answers exactly the questions that its answers lead to. */
export function requireAnswers(form: DisputeIntakeForm | undefined): SubmittedAnswer[] {
  const unread = [...(form?.responses ?? [])];
  const read = (question: DisputeIntakeQuestion): SubmittedAnswer[] => {
    const { question_id, answers = [] } = unread.shift() ?? {};
    const isOffered = ({ id }: SubmittedAnswer) => question.answers.some((one) => one.id === id);
    const most = question.field_type === 'radio-button' ? 1 : Number.POSITIVE_INFINITY;
    const isAnswered = answers.length > 0 && answers.length <= most && answers.every(isOffered);
    if (question_id !== question.id || !isAnswered) throw invalid(question.id);
    const followUps = question.answers
      .filter((option) => answers.some(({ id }) => id === option.id))
      .flatMap(({ questions = [] }) => questions);
    return [...answers, ...followUps.flatMap(read)];
  };
  const answers = QUESTIONNAIRE.questions.flatMap(read);
  if (unread.length > 0) throw invalid(unread[0]?.question_id);
  return answers;
}
