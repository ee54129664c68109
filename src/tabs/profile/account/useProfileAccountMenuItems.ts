import { selectAuthUser } from '@/core/authUser/authUserSelectors';
import type { ProfileMenuItem } from '@/core/layout/ProfileMenu';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileNavigation } from '../useProfileNavigation';
import './strings';

interface Options {
  isLinkedAccountsMenuVisible: boolean;
  isNotificationsMenuVisible: boolean;
  hasPasscode: boolean;
  navigate: ProfileNavigation['navigate'];
}

/** What the customer can set for the whole account. */
export function useProfileAccountMenuItems(
  options: Options,
): (ProfileMenuItem & { isVisible: boolean })[] {
  const { isLinkedAccountsMenuVisible, isNotificationsMenuVisible, hasPasscode, navigate } =
    options;
  const username = useAppSelector(selectAuthUser)?.username;
  const openLinkedAccounts = useOpenRoute('MoveMoney', { screen: 'LinkedAccounts' });
  return [
    {
      key: 'username',
      header: templateTs1('accountUsername'),
      subheader: username && `@${username}`,
      icon: 'AccountProfile',
      onPress: () => navigate('ChangeUsername', { username }),
      analytics: ['AccountUsername'],
      isVisible: true,
    },
    {
      key: 'passcode',
      header: templateTs1('accountPasscode'),
      subheader: templateTs1('accountPasscodeSubheader'),
      icon: 'AccountPasscode',
      onPress: () => navigate('ChangePasscode'),
      analytics: ['AccountPasscode'],
      isVisible: hasPasscode,
    },
    {
      key: 'linked-accounts',
      header: templateTs1('accountLinkedAccounts'),
      subheader: templateTs1('accountLinkedAccountsSubheader'),
      icon: 'AccountLinkedAccounts',
      onPress: () => openLinkedAccounts?.(),
      analytics: ['AccountLinkedAccounts'],
      isVisible: isLinkedAccountsMenuVisible && openLinkedAccounts !== undefined,
    },
    {
      key: 'notifications',
      header: templateTs1('accountNotifications'),
      subheader: templateTs1('accountNotificationsSubheader'),
      icon: 'GenericNotifications',
      onPress: () => navigate('Notifications'),
      analytics: ['AccountNotifications'],
      isVisible: isNotificationsMenuVisible,
    },
    {
      key: 'terms',
      header: templateTs1('accountTerms'),
      icon: 'AccountTerms',
      onPress: () => navigate('TermsAndDisclosures'),
      analytics: ['AccountTerms'],
      isVisible: true,
    },
  ];
}
