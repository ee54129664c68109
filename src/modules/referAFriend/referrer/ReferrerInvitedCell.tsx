/*
 * Draws the row for one invited friend: a monogram from the split name, the name, and a line for
 * the status. rewards_status picks the colour and the wording, while a reached maximum only
 * changes what a pending invitation says and whether it has a chevron.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ContactAvatar } from '@/components/ContactAvatar';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type ReferralInvitation,
  REFER_A_FRIEND_INVITED_STATUS as Status,
} from '@/domain/referAFriend/endpoints';
import './strings';

interface ReferrerInvitedCellProps {
  invitation: ReferralInvitation;
  /** Nothing more is to be earned, and so nobody to be reminded. */
  isMaxRewardsReached: boolean;
  borderBottom: boolean;
  onPress: () => void;
  analytics: AnalyticsPair;
  testID: string;
}

/** A friend who was invited, and how far that has come. */
export function ReferrerInvitedCell(props: ReferrerInvitedCellProps) {
  const { invitation, isMaxRewardsReached, ...cell } = props;
  const { name, rewards_status } = invitation;
  const [firstName, lastName] = splitContactName(name);
  // Only a pending friend can be reminded, so the chevron needs this as well as rewards still to
  // be earned.
  const isPending = rewards_status === Status.Invited;
  return (
    <SmallCell
      {...cell}
      LeftmostColumn={
        <ContactAvatar
          name={firstName}
          lastName={lastName}
          backgroundColor="backgroundTertiary"
          textColor={isPending ? 'contentSecondary' : 'accentA'}
        />
      }
      leftColumnPrimaryLabel={name}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={getStatusText(invitation, isMaxRewardsReached)}
      multilineSecondaryLabel
      chevron={isPending && !isMaxRewardsReached}
    />
  );
}

/** The first word of a name, and the rest. */
export function splitContactName(name: string): [firstName: string, lastName: string] {
  // Splits at the first space only: 'Ann Lee Smith' gives 'Ann' and 'Lee Smith', and 'Ann' gives
  // 'Ann' and an empty last name.
  const end = name.indexOf(' ');
  return end < 0 ? [name, ''] : [name.slice(0, end), name.slice(end + 1)];
}

/** Nothing for a status that this version doesn't know. */
export function getStatusText(
  { rewards_status, joined_at, points_earned = 0 }: ReferralInvitation,
  isMaxRewardsReached = false,
): string | undefined {
  switch (rewards_status) {
    case Status.Invited:
      return templateTs1(
        isMaxRewardsReached
          ? 'bankingReferAFriendInvitedStatusAtMax'
          : 'bankingReferAFriendInvitedStatus',
      );
    case Status.Joined: {
      // Without a joining date the template is filled with an empty string, and trim removes the
      // space that this can leave at the end.
      const date = joined_at ? formatDateHideCurrentYearInLocalTimezone(joined_at) : '';
      return templateTs1('bankingReferAFriendJoinedStatus', { date }).trim();
    }
    case Status.Earned: {
      // Points go through the currency formatter without symbol or cents; an invitation without
      // points_earned counts as 0.
      const points = safeToCurrencyFormat({
        value: points_earned,
        includeCents: false,
        symbol: '',
      });
      return templateTs1('bankingReferAFriendEarnedStatus', { points });
    }
  }
}
