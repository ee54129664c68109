import type { DirectoryItem } from '@/domain/vantuToVantu/DirectoryItem';

export type ReferralInvitation = {
  name: string;
  /** "+1" and ten digits. */
  phone_numbers: string[];
  rewards_status: string;
  joined_at?: string;
  points_earned?: number;
};

export type ReferralInvitationsResponse = {
  invited: ReferralInvitation[];
  /** Points for people who joined without being on that list. */
  rewards_from_app_onboarded_users: number;
};

/** A row of the list from which friends are invited. */
export type ReferrerListItem =
  | (DirectoryItem & { objType: 'CONTACT' })
  | (ReferralInvitation & { objType: 'INVITE' })
  | { objType: 'TITLE'; title: string }
  | { objType: 'INVITED_DISCLOSURE' | 'CONTACT_DISCLOSURE'; disclosure: string };
