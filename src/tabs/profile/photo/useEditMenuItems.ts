import { useNavigation } from '@react-navigation/native';
import { selectAuthUser } from '@/core/authUser/authUserSelectors';
import type { ProfileMenuItem } from '@/core/layout/ProfileMenu';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Options {
  closeSheet: () => void;
  choosePhoto: () => void;
}

export function useEditMenuItems({ closeSheet, choosePhoto }: Options): ProfileMenuItem[] {
  const { navigate } = useNavigation();
  const username = useAppSelector(selectAuthUser)?.username;
  const leave = (open: () => void) => () => {
    closeSheet();
    open();
  };
  return [
    {
      key: 'photo',
      header: templateTs1('editProfilePhoto'),
      subheader: templateTs1('editProfilePhotoSubheader'),
      icon: 'GenericImage',
      onPress: choosePhoto,
      analytics: ['EditProfilePhoto'],
    },
    {
      key: 'username',
      header: templateTs1('editProfileUsername'),
      subheader: username && `@${username}`,
      icon: 'AccountProfile',
      onPress: leave(() => navigate('Profile', { screen: 'ChangeUsername', params: { username } })),
      analytics: ['EditProfileUsername'],
    },
    {
      key: 'details',
      header: templateTs1('editProfileDetails'),
      icon: 'AccountStatements',
      onPress: leave(() => navigate('Profile', { screen: 'ProfileDetails' })),
      analytics: ['EditProfileDetails'],
    },
  ];
}
