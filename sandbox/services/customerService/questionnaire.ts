import type {
  DisputeFieldType,
  DisputeIntakeAnswer,
  DisputeIntakeForm,
  DisputeIntakeQuestion,
  DisputeIntakeQuestionnaire,
  SubmittedAnswer,
} from '@/domain/disputes/endpoints';
import { typeError } from '../../framework/ApiError.ts';

const ask =
  (field_type: DisputeFieldType) =>
  (id: string, question: string, answers: DisputeIntakeAnswer[]): DisputeIntakeQuestion => ({
    id,
    question,
    field_type,
    answers,
  });
const pickOne = ask('radio-button');
const pickSeveral = ask('multi-select');
const pickTransactions = ask('transaction-select');

const option = (id: string, answer: string, ...questions: DisputeIntakeQuestion[]) => ({
  id,
  answer,
  ...(questions.length > 0 && { questions }),
});

/** The options on which it depends how a claim ends. */
export const DECIDING = {
  cardLent: 'card-lent',
  merchantNotAsked: 'merchant-not-asked',
  hasProof: 'has-proof',
};

const card = pickOne('card', 'Where was your card at the time?', [
  option('card-kept', 'I had it with me'),
  option('card-lost', 'It was lost or stolen'),
  option(DECIDING.cardLent, 'I had given it to someone else'),
]);

const faults = pickSeveral('faults', 'What was wrong? Pick all that apply.', [
  option('not-delivered', 'All or part of it never came'),
  option('damaged', 'It was damaged or didn’t work'),
  option('not-as-described', 'It wasn’t what the merchant described'),
]);

const merchant = pickOne('merchant', 'Have you asked the merchant to fix it?', [
  option('merchant-refused', 'Yes, and they refused'),
  option('merchant-silent', 'Yes, but they haven’t answered'),
  option(DECIDING.merchantNotAsked, 'Not yet'),
]);

const proof = pickOne('proof', 'Do you have a receipt or a message that shows it?', [
  option(DECIDING.hasProof, 'Yes, I can send it'),
  option('no-proof', 'No'),
]);

const reason = pickOne('reason', 'What happened?', [
  option('unauthorized', 'I didn’t make this purchase', card),
  option('duplicate', 'I was charged more than once'),
  option('wrong-amount', 'I was charged the wrong amount', proof),
  option('goods', 'There’s a problem with what I bought', faults, merchant),
  option('no-refund', 'I canceled or returned it, but never got my money back', proof),
]);

export const QUESTIONNAIRE: DisputeIntakeQuestionnaire = {
  questions: [
    pickTransactions('transactions', 'Which charges do you want to dispute?', [
      option('transaction', 'Disputed transaction', reason),
    ]),
  ],
};

const invalid = (question_id?: string) => typeError(400, 'INVALID_FORM', { question_id });

/** All that was picked, when the form answers exactly the questions that its answers lead to. */
export function requireAnswers(form: DisputeIntakeForm | undefined): SubmittedAnswer[] {
  const unread = [...(form?.responses ?? [])];
  const read = (question: DisputeIntakeQuestion): SubmittedAnswer[] => {
    const { question_id, answers = [] } = unread.shift() ?? {};
    const { answers: offered = [] } = question;
    const isOffered = ({ id }: SubmittedAnswer) => offered.some((one) => one.id === id);
    const most = question.field_type === 'radio-button' ? 1 : Number.POSITIVE_INFINITY;
    const isAnswered = answers.length > 0 && answers.length <= most && answers.every(isOffered);
    if (question_id !== question.id || !isAnswered) throw invalid(question.id);
    const followUps = offered
      .filter((option) => answers.some(({ id }) => id === option.id))
      .flatMap(({ questions = [] }) => questions);
    return [...answers, ...followUps.flatMap(read)];
  };
  const answers = QUESTIONNAIRE.questions.flatMap(read);
  if (unread.length > 0) throw invalid(unread[0]?.question_id);
  return answers;
}
