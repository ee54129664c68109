import type { DisputeIntakeQuestion } from '@/domain/customerService/endpoints';
import type { AnswerValue } from '../form/answers';
import type { AdditionalData } from '../form/useAdditionalData';
import type { PickPayload } from '../form/useSelectedValue';

export type FieldProps = {
  question: DisputeIntakeQuestion;
  /** Hears of every press, also on a row that is selected. */
  onOptionSelected: (pick: PickPayload) => void;
  /** What is selected now; a field keeps no selection of its own. */
  initialValue?: AnswerValue;
  additionalData?: AdditionalData;
  testId: string;
};
