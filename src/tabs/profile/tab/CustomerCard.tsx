import { parseUserMonogramColor } from '@/core/products/parseUserMonogramColor';
import {
  selectProfileUserLastNameDisplay,
  selectProfileUserPreferredFullNameDisplay,
  selectProfileUserPreferredNameDisplay,
} from '@/core/profile/profileNameSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfilePhoto } from '../photo/useProfilePhoto';
import { ProfileHeader } from './ProfileHeader';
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
