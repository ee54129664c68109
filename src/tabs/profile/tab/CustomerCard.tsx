import type { ComponentProps, ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { PradelContactAvatar, parseUserMonogramColor } from '@/components/PradelContactAvatar';
import {
  selectProfileUserLastNameDisplay,
  selectProfileUserPreferredFullNameDisplay,
  selectProfileUserPreferredNameDisplay,
} from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfilePhoto } from '../photo/useProfilePhoto';
import { useProfileL1Queries } from './useProfileQueries';
import './strings';

/** The customer as others see them, and the way to change that. */
export function CustomerCard({ onEdit }: { onEdit: () => void }) {
  const { profile, username } = useProfileL1Queries();
  const { uri } = useProfilePhoto();
  const fullName = useAppSelector(selectProfileUserPreferredFullNameDisplay);
  const name = useAppSelector(selectProfileUserPreferredNameDisplay);
  const lastName = useAppSelector(selectProfileUserLastNameDisplay);
  return (
    <ProfileHeader
      header={fullName ?? templateTs1('profileYours')}
      subheader={username && `@${username}`}
      name={name ?? username}
      lastName={lastName}
      color={parseUserMonogramColor(profile?.monogram_color_name)}
      imageSourceUri={uri}
      onEdit={onEdit}
      testID="profile-header"
    />
  );
}

interface ProfileHeaderProps extends Omit<ComponentProps<typeof Card>, 'children' | 'color'> {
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
function ProfileHeader(props: ProfileHeaderProps) {
  const {
    header,
    subheader,
    headerIcon,
    onEdit,
    name = '',
    lastName,
    imageSourceUri,
    color = 'accentA',
    testID,
    ...card
  } = props;
  const isEnlarged = useIsEnlarged();
  return (
    <Card marginTop="s" {...card} testID={testID}>
      <Box
        flexDirection={isEnlarged ? 'column' : 'row'}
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
        <Box flex={isEnlarged ? undefined : 1} gap="xs" alignItems="flex-start">
          <Box flexDirection="row" alignItems="center" gap="xs" maxWidth="100%">
            <Text
              variant="title-l-bold"
              accessibilityRole="header"
              numberOfLines={2}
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
            <Link
              label={templateTs1('profileEdit')}
              variant="title-s-bold"
              onPress={onEdit}
              testID={`${testID}-edit`}
            />
          ) : null}
        </Box>
      </Box>
    </Card>
  );
}
