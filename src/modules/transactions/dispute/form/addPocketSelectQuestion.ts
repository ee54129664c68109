import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisputeIntakeQuestion } from '@/domain/customerService/endpoints';
import '../strings';
import { flattenQuestions } from './questionTree';

const POCKET_QUESTION_ID = 'app-pocket-select';

/**
 * Transactions are listed by pocket, so one is asked for first, unless the questionnaire does that
 * itself. All else hangs below that question: what was said of one pocket doesn't hold for another.
 */
export function addPocketSelectQuestion(questions: DisputeIntakeQuestion[]) {
  const fieldTypes = flattenQuestions(questions).map(({ field_type }) => field_type);
  if (!fieldTypes.includes('transaction-select') || fieldTypes.includes('pocket-select')) {
    return questions;
  }
  const pocketQuestion: DisputeIntakeQuestion = {
    id: POCKET_QUESTION_ID,
    question: templateTs1('disputeIntakeFormPocketQuestion'),
    field_type: 'pocket-select',
    answers: [{ id: POCKET_QUESTION_ID, answer: '', questions }],
  };
  return [pocketQuestion, ...questions];
}
