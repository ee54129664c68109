import { useState } from 'react';
import type { DisputeFieldType } from '@/domain/disputes/endpoints';
import {
  type AnswerValue,
  type DisputeAnswer,
  isMultiSelectOption,
  isTransactionSelectOption,
  toPicks,
} from './answers';

export type PickPayload = { questionId: string; answer: DisputeAnswer };

/** Transactions share the `id` of their template. */
const keyOf = (pick: DisputeAnswer) =>
  isTransactionSelectOption(pick) ? pick.transaction_id : pick.id;

function toggle(picks: DisputeAnswer[], answer: DisputeAnswer) {
  const others = picks.filter((pick) => keyOf(pick) !== keyOf(answer));
  return others.length < picks.length ? others : [...picks, answer];
}

interface Options {
  fieldType?: DisputeFieldType;
  /** Picked until the customer picks something. */
  suggestion?: AnswerValue;
}

/** What is picked on one question's screen, before it is recorded. */
export function useSelectedValue({ fieldType, suggestion }: Options) {
  const [value, setValue] = useState<AnswerValue>();
  const select = ({ answer }: PickPayload) => {
    const isOneOfSeveral =
      isTransactionSelectOption(answer) ||
      (isMultiSelectOption(answer) && fieldType === 'multi-select');
    // A row that wasn't drawn anew calls the function of an earlier render.
    setValue((latest) => (isOneOfSeveral ? toggle(toPicks(latest ?? suggestion), answer) : answer));
  };
  return [value ?? suggestion, select] as const;
}
