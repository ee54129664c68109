import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useGetAuthenticationUserQuery } from '@/core/authUser/authUserQueries';
import { selectAuthUser } from '@/core/authUser/authUserSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/core/bankingUser/bankingUsersApi';
import {
  selectIsBankingActiveUser,
  selectIsPayLaterUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { ProfileMenu } from '@/core/layout/ProfileMenu';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/endpoints/bankingPocketsApi';
import type { ProfileRoutes } from '../routes';
import { useIsLinkedAccountsMenuVisible } from './useIsLinkedAccountsMenuVisible';
import { useIsNotificationsMenuVisible } from './useIsNotificationsMenuVisible';
import { useProfileAccountMenuItems } from './useProfileAccountMenuItems';

type Props = NativeStackScreenProps<ProfileRoutes, 'Account'>;

export function AccountScreen({ route, navigation }: Props) {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isPayLaterOnly = useAppSelector(selectIsPayLaterUserWithoutDDA);
  const hasPasscode = useAppSelector(selectAuthUser)?.has_passcode ?? false;
  useGetAuthenticationUserQuery({ userId });
  useGetBankingPocketsQuery({ userId }, { skip: !isBankingActive });
  useGetUserUserIdFeaturesQuery({ userId }, { skip: isPayLaterOnly });
  useScreenFocusTimer(route.name);

  const items = useProfileAccountMenuItems({
    isLinkedAccountsMenuVisible: useIsLinkedAccountsMenuVisible(),
    isNotificationsMenuVisible: useIsNotificationsMenuVisible(),
    hasPasscode,
    navigate: navigation.navigate,
  });
  return (
    <ScrollLayout testID="account-screen">
      <Card>
        <ProfileMenu menuItems={items.filter(({ isVisible }) => isVisible)} />
      </Card>
    </ScrollLayout>
  );
}
