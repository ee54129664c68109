import * as v from 'valibot';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { requiredText } from './cardSchemas';

export type CommunityPollOffer = {
  /** The campaign counts who saw and used its card. */
  cardId: string;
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
export function readCommunityPoll({ id, extras }: ContentCard): CommunityPollOffer | undefined {
  const { success, output } = v.safeParse(pollSchema, extras);
  if (!success) return undefined;
  const { pollId, questionCopy, titleCopy } = output;
  const options = [1, 2, 3, 4, 5, 6].flatMap((number) => {
    const optionId = output[`option${number}Id`];
    const copy = output[`option${number}Copy`];
    return isText(optionId) && isText(copy) ? [{ id: optionId, copy }] : [];
  });
  return { cardId: id, pollId, questionCopy, titleCopy, options };
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
