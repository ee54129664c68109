import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';

export const ContactsTitle = ({ title }: { title?: string }) => (
  <SectionTitle size="small" title={title} marginTop="xs" testID="contacts-section" />
);
