import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ContactAvatar } from '../search/ContactAvatar';
import type { describeRecipient } from './describeRecipient';

/** Shorter windows need all their room for the amount and the keypad. */
const HEIGHT_FOR_MONOGRAM = 760;

/** The recipient's monogram, with the user name or number that the money goes by. */
export function RecipientBadge({ person }: { person?: ReturnType<typeof describeRecipient> }) {
  const { height } = useThemedWindowDimensions();
  const monogram = person ? (
    <ContactAvatar
      name={person.firstName}
      lastName={person.lastName}
      size="xxl"
      textVariant="title-m-bold"
    />
  ) : (
    <CircleWell size="xxl" skeleton />
  );
  return (
    <Box alignItems="center">
      {height >= HEIGHT_FOR_MONOGRAM ? <Box paddingVertical="xs">{monogram}</Box> : null}
      <Text variant="title-s-regular" color="contentSecondary" numberOfLines={1}>
        {person?.address ?? ' '}
      </Text>
    </Box>
  );
}
