/*
 * Turns the answer about invitations into rows: a title, the invited people, and a disclosure if
 * points came from others.
 */
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReferralInvitationsResponse, ReferrerListItem } from './ReferrerListItem';
import './strings';

/** The section of those who were invited; none while there is nothing to tell. */
export function mapInvitedContactsToReferrerContacts(
  invitations?: ReferralInvitationsResponse,
  disclosureTemplate?: string,
): ReferrerListItem[] {
  const { invited = [], rewards_from_app_onboarded_users: rewards = 0 } = invitations ?? {};
  const rows = invited.map((each): ReferrerListItem => ({ ...each, objType: 'INVITE' }));
  if (rewards > 0) {
    const points = safeToCurrencyFormat({ value: rewards, includeCents: false, symbol: '' });
    // An empty template falls back to the built-in text as well, hence "||" and not "??". Only the
    // first placeholder is filled.
    const disclosure =
      disclosureTemplate?.replace(/\$\{points\}/, points) ||
      (templateTs1('bankingReferAFriendExternalInviteDisclaimer', { points }) ?? '');
    rows.push({ objType: 'INVITED_DISCLOSURE', disclosure });
  }
  const title = templateTs1('bankingReferAFriendInvitedHeader') ?? '';
  // Points alone are enough for a section: with nobody invited it holds the title and the
  // disclosure.
  return rows.length ? [{ objType: 'TITLE', title }, ...rows] : [];
}
