import type { PollAnswer, PollVotes } from '@/core/milestones/endpoints';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

const POLL_ID = 'poll-spending';

/** With the votes of others. */
const OPTIONS = [
  { id: 'groceries', copy: 'Groceries', votes: 2 },
  { id: 'eating-out', copy: 'Eating out', votes: 1 },
];

export const pollCard: ContentCard = {
  id: 'card-poll-spending',
  title: 'Poll',
  dismissible: true,
  extras: {
    type: 'offer',
    campaign: 'community_poll',
    pollId: POLL_ID,
    titleCopy: 'What do you think?',
    questionCopy: 'What do you spend the most on?',
    ...Object.fromEntries(
      OPTIONS.flatMap(({ id, copy }, index) => [
        [`option${index + 1}Id`, id],
        [`option${index + 1}Copy`, copy],
      ]),
    ),
  },
};

/** Each customer has one vote, and may change their mind. */
const answersOf = perState(() => new Map<Customer, string>());

export function countAnswer(
  state: SandboxState,
  customer: Customer,
  { community_poll_id, answer_option_id }: PollAnswer,
): PollVotes {
  if (community_poll_id !== POLL_ID || !OPTIONS.some(({ id }) => id === answer_option_id)) {
    throw typeError(404, 'POLL_NOT_FOUND');
  }
  const answers = answersOf(state).set(customer, answer_option_id);
  return {
    results: OPTIONS.map(({ id, votes }) => ({
      answer_option_id: id,
      vote_total: votes + [...answers.values()].filter((answer) => answer === id).length,
    })),
  };
}
