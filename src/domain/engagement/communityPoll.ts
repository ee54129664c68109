import * as v from 'valibot';
import { requiredText } from './cardSchemas';

export type CommunityPollOffer = {
  pollId: string;
  questionCopy: string;
  titleCopy: string;
  /** One to six. */
  options: { id: string; copy: string }[];
};

const pollSchema = v.looseObject({
  pollId: requiredText,
  questionCopy: requiredText,
  titleCopy: requiredText,
  option1Id: requiredText,
  option1Copy: requiredText,
});

/** The poll that stands on a card, unless something is missing that it can't do without. */
export function readCommunityPoll(extras: object): CommunityPollOffer | undefined {
  const { success, output } = v.safeParse(pollSchema, extras);
  if (!success) return undefined;
  const { pollId, questionCopy, titleCopy } = output;
  const options = [1, 2, 3, 4, 5, 6].flatMap((number) => {
    const id = output[`option${number}Id`];
    const copy = output[`option${number}Copy`];
    return isText(id) && isText(copy) ? [{ id, copy }] : [];
  });
  return { pollId, questionCopy, titleCopy, options };
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
