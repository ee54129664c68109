import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { ContactAvatar } from '../search/ContactAvatar';
import type { describeRecipient } from './describeRecipient';

/** The recipient's monogram, with the user name or number that the money goes by. */
export function RecipientBadge({ person }: { person?: ReturnType<typeof describeRecipient> }) {
  if (!person) return <Skeleton width={140} height={36} borderRadius={18} />;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" maxWidth="100%">
      <ContactAvatar name={person.firstName} lastName={person.lastName} />
      <Text variant="title-s-regular" color="contentSecondary" numberOfLines={1} flexShrink={1}>
        {person.address}
      </Text>
    </Box>
  );
}
