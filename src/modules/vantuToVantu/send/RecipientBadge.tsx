import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ContactAvatar } from '../search/ContactAvatar';
import type { describeRecipient } from './describeRecipient';

/** The recipient's monogram, with the user name or number that the money goes by. */
export function RecipientBadge({ person }: { person?: ReturnType<typeof describeRecipient> }) {
  return (
    <Box alignItems="center" gap="xs" paddingTop="s">
      {person ? (
        <ContactAvatar
          name={person.firstName}
          lastName={person.lastName}
          size="xxl"
          textVariant="title-m-bold"
        />
      ) : (
        <CircleWell size="xxl" skeleton />
      )}
      <Text variant="title-s-regular" color="contentSecondary" numberOfLines={1}>
        {person?.address ?? ' '}
      </Text>
    </Box>
  );
}
