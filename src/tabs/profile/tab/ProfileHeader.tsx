import type { ComponentProps, ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { PradelContactAvatar } from '@/core/contacts/PradelContactAvatar';

interface Props extends Omit<ComponentProps<typeof Card>, 'children' | 'color'> {
  header: string;
  subheader?: string;
  /** Right after the header. */
  headerIcon?: ReactNode;
  onEdit?: () => void;
  name?: string;
  lastName?: string;
  imageSourceUri?: string;
  /** Of the initials. */
  color?: string;
}

/** Who the customer is. */
export function ProfileHeader(props: Props) {
  const { header, subheader, headerIcon, onEdit, name = '', lastName, ...others } = props;
  const { imageSourceUri, color = 'accentA', testID, ...card } = others;
  return (
    <Card {...card} testID={testID}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="m"
        paddingVertical="m"
        paddingHorizontal="s"
      >
        <PradelContactAvatar
          name={name}
          lastName={lastName}
          color={color}
          size="avatar"
          textVariant="title-3x-bold"
          imageSourceUri={imageSourceUri}
          testID={`${testID}-avatar`}
        />
        <Box flex={1} gap="xs" alignItems="flex-start">
          <Box flexDirection="row" alignItems="center" gap="xs" maxWidth="100%">
            <Text
              variant="title-l-bold"
              accessibilityRole="header"
              numberOfLines={1}
              adjustsFontSizeToFit
              flexShrink={1}
              testID={`${testID}-header`}
            >
              {header}
            </Text>
            {headerIcon}
          </Box>
          {subheader ? (
            <Text
              variant="body-m-regular"
              color="contentSecondary"
              numberOfLines={1}
              testID={`${testID}-subheader`}
            >
              {subheader}
            </Text>
          ) : null}
          {onEdit ? (
            <Link label="Edit" variant="title-s-bold" onPress={onEdit} testID={`${testID}-edit`} />
          ) : null}
        </Box>
      </Box>
    </Card>
  );
}
