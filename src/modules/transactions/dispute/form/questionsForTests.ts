import type {
  DisputeFieldType,
  DisputeIntakeAnswer,
  DisputeIntakeQuestion,
} from '@/domain/disputes/endpoints';

export const question = (
  id: string,
  answers: DisputeIntakeAnswer[],
  field_type: DisputeFieldType = 'radio-button',
): DisputeIntakeQuestion => ({ id, question: id, field_type, answers });

export const option = (id: string, ...questions: DisputeIntakeQuestion[]) => ({
  id,
  answer: id,
  questions,
});

export const charge = (transaction_id: string, template?: DisputeIntakeAnswer) => ({
  ...template,
  transaction_id,
  marqeta_token: `token of ${transaction_id}`,
  dispute_amount: 5.75,
  trn_creation_date: '2026-03-01T10:00:00Z',
});
