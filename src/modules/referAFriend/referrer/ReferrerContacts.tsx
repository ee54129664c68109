/*
 * Renders one flat list in which titles, disclosures, invited friends and contacts are mixed, and
 * objType says which is which. A row is picked by that type, and people are wrapped in a panel
 * whose corners depend on their neighbours in the list. Presses go up to the parent with the whole
 * invitation or contact. Keys and descriptions are derived from the same items, so a new kind of
 * item has to be handled in each of these functions.
 */
import type { ReactElement, ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { EndlessList } from 'vantu-ui/organisms/list/EndlessList';
import { useSayFound } from '@/core/search/useSayFound';
import type { ReferralInvitation } from '@/domain/referAFriend/endpoints';
import type { ReferrerListItem } from '@/domain/vantuToVantu/directory/referrerList';
import type { DirectoryItem, NonVantuContact } from '@/domain/vantuToVantu/endpoints';
import { ReferrerContactCell } from './ReferrerContactCell';
import { ReferrerInvitedCell } from './ReferrerInvitedCell';

interface ReferrerContactsProps {
  contactItems: ReferrerListItem[];
  /** What they were searched for. */
  search: string;
  isMaxRewardsReached: boolean;
  onContactPress: (contact: NonVantuContact) => void;
  onInvitedContactPress: (invitation: ReferralInvitation) => void;
  header: ReactElement;
  footer: ReactElement;
  empty: ReactElement | null;
  testID: string;
}

/** Who was invited and who can be, each section on a panel. The page scrolls with it. */
export function ReferrerContacts(props: ReferrerContactsProps) {
  const { contactItems, testID } = props;
  // Titles and disclosures aren't results of a search, so they are left out of what is announced.
  const people = contactItems.filter(
    ({ objType }) => objType === 'INVITE' || objType === 'CONTACT',
  );
  // map gives keyExtractor the position among the people, not in the list: someone right below a
  // title at the top ends in -0 here and in -1 in the list.
  useSayFound(people.map(keyExtractor), props.search);
  return (
    <EndlessList
      items={contactItems}
      keyExtractor={keyExtractor}
      describeItem={describeItem}
      renderItem={(item, index) => (
        <ReferrerRow {...props} item={item} panel={getPanelEnds(contactItems, index)} />
      )}
      header={props.header}
      footer={props.footer}
      empty={props.empty}
      testID={testID}
    />
  );
}

type RowProps = ReferrerContactsProps & { item: ReferrerListItem; panel: PanelEnds };

function ReferrerRow({ item, panel, ...list }: RowProps) {
  switch (item.objType) {
    case 'TITLE':
      return (
        <Text variant="title-l-bold" accessibilityRole="header" marginTop="m" marginBottom="s">
          {item.title}
        </Text>
      );
    case 'CONTACT_DISCLOSURE':
      return (
        <Text variant="title-xs-regular" color="contentSecondary" marginBottom="s">
          {item.disclosure}
        </Text>
      );
    case 'INVITED_DISCLOSURE':
      return (
        <Text variant="title-xs-regular" color="contentTertiary" marginTop="s">
          {item.disclosure}
        </Text>
      );
    case 'INVITE':
      return (
        <Panel {...panel}>
          <ReferrerInvitedCell
            invitation={item}
            isMaxRewardsReached={list.isMaxRewardsReached}
            onPress={() => list.onInvitedContactPress(item)}
            borderBottom={!panel.isLast}
            analytics={['ReferAFriendInvitedContactCell', { status: item.rewards_status }]}
            testID={`${list.testID}-invited`}
          />
        </Panel>
      );
    // The check on is_vantu_user keeps app users from being invited and narrows item to the type
    // that onContactPress takes.
    case 'CONTACT':
      return (
        <Panel {...panel}>
          <ReferrerContactCell
            contact={item}
            onPress={() => item.is_vantu_user || list.onContactPress(item)}
            borderBottom={!panel.isLast}
            analytics={['ReferAFriendContactCell']}
            testID={`${list.testID}-contact`}
          />
        </Panel>
      );
  }
}

type PanelEnds = { isFirst: boolean; isLast: boolean };

/**
 * Takes undefined as well, because the neighbours of the first and last items lie outside the
 * array. In [TITLE, INVITE, INVITE, INVITED_DISCLOSURE], index 1 is first but not last, and index
 * 2 is last but not first. A person with no person on either side is both.
 */
const isPerson = (item?: ReferrerListItem) =>
  item?.objType === 'INVITE' || item?.objType === 'CONTACT';

/** People who follow one another share a panel. */
export const getPanelEnds = (items: ReferrerListItem[], index: number): PanelEnds => ({
  isFirst: !isPerson(items[index - 1]),
  isLast: !isPerson(items[index + 1]),
});

const RADIUS = 12;

/**
 * Each person has a Panel of their own. Only the outer corners are rounded, so stacked rows look
 * like one surface.
 */
const Panel = ({ isFirst, isLast, children }: PanelEnds & { children: ReactNode }) => (
  <Box
    backgroundColor="backgroundSecondary"
    paddingHorizontal="s"
    borderTopLeftRadius={isFirst ? RADIUS : 0}
    borderTopRightRadius={isFirst ? RADIUS : 0}
    borderBottomLeftRadius={isLast ? RADIUS : 0}
    borderBottomRightRadius={isLast ? RADIUS : 0}
  >
    {children}
  </Box>
);

/**
 * App users go by their username in keys and descriptions, while their cell shows the full name.
 */
const nameOf = (contact: DirectoryItem) =>
  contact.is_vantu_user ? contact.username : contact.display_name;

/**
 * The index at the end keeps keys apart when two items share a name. It also ties a key to its
 * position, so the same person gets another key when a search moves the row.
 */
const keyExtractor = (item: ReferrerListItem, index: number): string => {
  switch (item.objType) {
    case 'TITLE':
      return `referrer-list-${item.title}-${index}`;
    case 'INVITED_DISCLOSURE':
      return `referrer-invited-disclosure-${index}`;
    case 'CONTACT_DISCLOSURE':
      return `referrer-contact-disclosure-${index}`;
    case 'INVITE':
      return `referrer-invited-contact-${item.name}-${index}`;
    case 'CONTACT':
      return `referrer-contact-${nameOf(item).toLowerCase().replace(' ', '-')}-${index}`;
  }
};

function describeItem(item: ReferrerListItem): string {
  if (item.objType === 'TITLE') return item.title;
  if (item.objType === 'INVITE') return item.name;
  // Both kinds of disclosure end up here and are described by their own text.
  return item.objType === 'CONTACT' ? nameOf(item) : item.disclosure;
}
