import type { Milestone, MilestoneReply } from './endpoints';

export const parseMilestoneMetadata = (milestone: MilestoneReply): Milestone => ({
  ...milestone,
  metadata: parse(milestone.metadata),
});

function parse(text: string | undefined): Milestone['metadata'] {
  try {
    return JSON.parse(text ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}
