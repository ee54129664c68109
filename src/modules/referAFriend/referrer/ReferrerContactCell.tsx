/*
 * Draws one row of the contact list in two forms, told apart by is_vantu_user. An app user gets a
 * muted name and nothing to press; anyone else gets an invite button, and pressing the row does
 * the same as the button. Name, monogram and second line are worked out from the contact on each
 * render, without state.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ContactAvatar } from '@/components/ContactAvatar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toShownPhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import { getRecipientName } from '@/domain/vantuToVantu/directory/recipients';
import type { DirectoryItem } from '@/domain/vantuToVantu/endpoints';
import '@/domain/vantuToVantu/directory/strings';
import './strings';

interface ReferrerContactCellProps {
  contact: DirectoryItem;
  borderBottom: boolean;
  /**
   * Shared by the row and its button; left unused for app users.
   */
  onPress: () => void;
  analytics: AnalyticsPair;
  testID: string;
}

/** Someone from the phone's contacts. Who uses the app already can't be invited to it. */
export function ReferrerContactCell(props: ReferrerContactCellProps) {
  // Takes onPress and analytics out of the props that are spread, so they reach the row only when
  // the contact can be invited. What is left in cell is borderBottom and testID.
  const { contact, onPress, analytics, ...cell } = props;
  const name = contact.is_vantu_user
    ? getRecipientName({ vantuUser: contact }).fullName
    : contact.display_name;
  const isUser = contact.is_vantu_user;
  // An empty first name counts as missing: first_name '' with display_name 'Ann' gives 'Ann' for
  // the monogram.
  const [firstName, lastName] = toMonogramNames(contact);
  return (
    <SmallCell
      {...cell}
      // Widens the button, which says whom it invites.
      {...(!isUser && { onPress, analytics, accessible: false })}
      LeftmostColumn={
        <ContactAvatar
          name={firstName}
          lastName={lastName}
          backgroundColor="backgroundTertiary"
          textColor={isUser ? 'contentTertiary' : 'contentSecondary'}
        />
      }
      leftColumnPrimaryLabel={isUser ? { text: name, color: 'contentTertiary' } : name}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={getSecondaryLabel(contact)}
      RightmostColumn={
        isUser ? undefined : (
          <Button
            size="small"
            color="gray"
            onPress={onPress}
            accessibilityLabel={templateTs1('bankingReferAFriendInviteButtonLabel', { name })}
            analytics={['ReferAFriendReferrerContactCellButton']}
            testID={`${cell.testID}-invite`}
          >
            {templateTs1('bankingReferAFriendInviteButton')}
          </Button>
        )
      }
      chevron={false}
    />
  );
}

/** The phone may know a person by no more than the name it shows. */
const toMonogramNames = (contact: DirectoryItem) =>
  contact.is_vantu_user
    ? [contact.preferred_name, contact.last_name]
    : [contact.first_name || contact.display_name, contact.last_name];

function getSecondaryLabel(contact: DirectoryItem): string | undefined {
  if (contact.is_vantu_user) return templateTs1('bankingReferAFriendTamloCashCell');
  // Whether there is a second number decides between showing a number and showing a count.
  const [first, second] = contact.phone_numbers;
  // A contact without a name goes by the number.
  if (first?.number === contact.display_name) return undefined;
  // With no numbers this is undefined, and with one it is that number made readable. Three numbers
  // go on to the line below, with a count of '3'.
  if (!second) return first && toShownPhoneNumber(first.number);
  return templateTs1('userContactPhoneNumbers', { count: `${contact.phone_numbers.length}` });
}
