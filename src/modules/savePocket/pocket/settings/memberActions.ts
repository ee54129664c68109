import { OwnerRelation, type PocketMember } from '@/domain/banking/endpoints';

export type MemberAction = 'owner' | 'remove' | 'leave' | 'none';

type Viewed = { imOwner: boolean; member: PocketMember; userId: string };

/** What a viewer can do about a member of a shared pocket, or is told of them. */
export function mapActionTypeForMember({ imOwner, member, userId }: Viewed): MemberAction {
  const isMe = member.user_id === userId;
  if (imOwner) return isMe ? 'owner' : 'remove';
  if (isMe) return 'leave';
  return member.relation === OwnerRelation.Owner ? 'owner' : 'none';
}

export const getMemberName = ({ preferred_name, first_name, last_name }: PocketMember): string =>
  preferred_name || [first_name, last_name].filter(Boolean).join(' ');
