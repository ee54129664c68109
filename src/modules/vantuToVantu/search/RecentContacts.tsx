import { Box } from 'vantu-ui/atoms/Box';
import { parseUserMonogramColor } from '@/components/PradelContactAvatar';
import { ShortcutRow } from '@/components/ShortcutRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import { generateContactUserName } from '@/domain/vantuToVantu/directory/recipients';
import type { VantuContact } from '@/domain/vantuToVantu/endpoints';
import { ContactsTitle } from './UserContacts';
import './strings';

interface RecentContactsProps {
  contacts: VantuContact[];
  onContactPress: (contact: VantuContact) => void;
}

export const RecentContacts = ({ contacts, onContactPress }: RecentContactsProps) => (
  <Box>
    <ContactsTitle title={templateTs1('vantuToVantuShortcut')} />
    <ShortcutRow
      items={contacts.map((contact) => ({
        color: parseUserMonogramColor(contact.monogram_color_name),
        name: contact.preferred_name || contact.first_name,
        lastName: contact.last_name,
        detail: generateContactUserName(contact.username),
      }))}
      onPress={(index) => contacts[index] && onContactPress(contacts[index])}
      analytics={['VantuToVantuRecentContacts']}
      testID="recent-contacts"
    />
  </Box>
);
