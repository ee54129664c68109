import { Box } from 'vantu-ui/atoms/Box';
import { parseUserMonogramColor } from '@/core/products/parseUserMonogramColor';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import { ContactCarousel } from './ContactCarousel';
import { ContactsTitle } from './ContactsTitle';
import './strings';

interface RecentContactsProps {
  contacts: VantuContact[];
  onContactPress: (contact: VantuContact) => void;
}

export const RecentContacts = ({ contacts, onContactPress }: RecentContactsProps) => (
  <Box>
    <ContactsTitle title={templateTs1('vantuToVantuShortcut')} />
    <ContactCarousel
      contactItems={contacts.map((contact) => ({
        color: parseUserMonogramColor(contact.monogram_color_name),
        name: contact.first_name,
        lastName: contact.last_name,
      }))}
      onPressContact={(index) => contacts[index] && onContactPress(contacts[index])}
      analytics={['VantuToVantuRecentContacts']}
      testID="recent-contacts"
    />
  </Box>
);
