import { useReducer } from 'react';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  DisputeIntakeQuestion,
  DisputeIntakeQuestionnaire,
} from '@/domain/disputes/endpoints';
import { type AnswerValue, isPocketSelectAnswer, type SelectedAnswers } from './answers';
import {
  clearLowerLevelSelectionAnswers,
  clearLowerLevelSelections,
  flattenQuestions,
  getAdditionalQuestions,
  getAskedQuestions,
  onceEach,
} from './questionTree';
import '../strings';

export type TransactionDisputeFormState = {
  form?: DisputeIntakeQuestionnaire;
  initialQuestion?: DisputeIntakeQuestion;
  /** Those that the answers so far have opened, in the order in which they came. */
  questions: DisputeIntakeQuestion[];
  selectedAnswers: SelectedAnswers;
  isCompleted: boolean;
  /** The first follow-up of the answer that was recorded last. */
  nextQuestion?: DisputeIntakeQuestion;
  selectedPocketId?: string;
  claimId?: string;
};

export type SelectOptionPayload = { questionId: string; answer: AnswerValue };

export const INITIAL_FORM_STATE: TransactionDisputeFormState = {
  questions: [],
  selectedAnswers: {},
  isCompleted: false,
};

type FormAction =
  | {
      type: 'SET_FORM';
      payload: { form: DisputeIntakeQuestionnaire; claimId: string; pocketId?: string };
    }
  | { type: 'SELECT_OPTION'; payload: SelectOptionPayload }
  | { type: 'CLEAR_FORM' };

export function formReducer(
  state: TransactionDisputeFormState,
  action: FormAction,
): TransactionDisputeFormState {
  switch (action.type) {
    case 'SET_FORM':
      return openForm(state, action.payload);
    case 'SELECT_OPTION':
      return selectOption(state, action.payload);
    case 'CLEAR_FORM':
      return INITIAL_FORM_STATE;
    default:
      return state;
  }
}

export const useFormReducer = () => useReducer(formReducer, INITIAL_FORM_STATE);

/** Who comes from a purchase isn't asked for its pocket. */
function openForm(
  state: TransactionDisputeFormState,
  { form, claimId, pocketId }: Extract<FormAction, { type: 'SET_FORM' }>['payload'],
): TransactionDisputeFormState {
  const questions = addPocketSelectQuestion(form.questions);
  const [first, second] = questions;
  const opened = { ...state, form, claimId, questions, initialQuestion: first };
  if (!pocketId || first?.field_type !== 'pocket-select') return opened;
  const answer = { ...first.answers?.[0], pocketId };
  const answered = selectOption(opened, { questionId: first.id, answer });
  return { ...answered, initialQuestion: answered.nextQuestion ?? second };
}

function selectOption(
  state: TransactionDisputeFormState,
  { questionId, answer }: SelectOptionPayload,
): TransactionDisputeFormState {
  const place = { questionId, visibleQuestions: state.questions };
  const followUps = getAdditionalQuestions(answer);
  // Other answers may have led to the same questions: what was said there still counts.
  const shared = findOtherwiseAsked(state, questionId);
  const selectedAnswers = {
    ...Object.fromEntries(shared.map(({ id }) => [id, state.selectedAnswers[id]])),
    ...clearLowerLevelSelectionAnswers({
      ...place,
      selectedAnswers: { ...state.selectedAnswers, [questionId]: answer },
    }),
  };
  const questions = onceEach([...clearLowerLevelSelections(place), ...shared, ...followUps]);
  const pocketId = isPocketSelectAnswer(answer) ? answer.pocketId : state.selectedPocketId;
  const asksForPocket = questions.some(({ field_type }) => field_type === 'pocket-select');
  return {
    ...state,
    questions,
    selectedAnswers,
    isCompleted: questions.every(({ id }) => selectedAnswers[id] !== undefined),
    nextQuestion: followUps[0],
    selectedPocketId: asksForPocket ? pocketId : undefined,
  };
}

/** The open questions that don't rest on the answer to this one. */
function findOtherwiseAsked(
  { form, questions, selectedAnswers }: TransactionDisputeFormState,
  questionId: string,
): DisputeIntakeQuestion[] {
  // All rests on the pocket, where one is asked for.
  if (questionId === POCKET_QUESTION_ID) return [];
  const answers = { ...selectedAnswers, [questionId]: undefined };
  const asked = getAskedQuestions(form?.questions ?? [], answers);
  return questions.filter(({ id }) => asked.some((other) => other.id === id));
}

const POCKET_QUESTION_ID = 'app-pocket-select';

/**
 * Transactions are listed by pocket, so one is asked for first, unless the questionnaire does that
 * itself. All else hangs below that question: what was said of one pocket doesn't hold for another.
 */
function addPocketSelectQuestion(questions: DisputeIntakeQuestion[]) {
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
