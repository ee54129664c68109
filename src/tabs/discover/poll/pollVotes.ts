import { templateTs1 } from '@/core/strings/templateTs1';
import type { CommunityPollOffer } from '@/domain/engagement/communityPoll';
import './strings';

/** `percentage` is a share of all votes, from 0 to 1. */
export type PollResult = { id: string; copy: string; percentage: number };
type ParsedPollResponse = { results: PollResult[]; legend?: string };

const ENOUGH_TO_TELL = 1000;

/** How everybody voted. Votes for an option that this poll doesn't show still count among all. */
export function parseVotesPollResponse(
  votes: { answer_option_id: string; vote_total: number }[],
  options: CommunityPollOffer['options'],
): ParsedPollResponse {
  const total = votes.reduce((sum, { vote_total }) => sum + vote_total, 0);
  const results = votes.flatMap(({ answer_option_id: id, vote_total }) => {
    const copy = options.find((option) => option.id === id)?.copy;
    return copy ? [{ id, copy, percentage: total ? vote_total / total : 0 }] : [];
  });
  const totalVotesInThousands = Math.round(total / ENOUGH_TO_TELL);
  const legend =
    total >= ENOUGH_TO_TELL ? templateTs1('pollingLegend', { totalVotesInThousands }) : undefined;
  return { results, legend };
}
