/*
 * Builds the profile's menu as plain data: three hooks each return one titled section, and
 * useLandingMenus drops the hidden items and then the sections left empty. An item carries its own
 * press handler and analytics name, and may carry a visibility flag. The flags that vary come from
 * hooks called while the item arrays are built, so the arrays are complete on each render and
 * hiding happens afterwards.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { ProfileMenuItem } from '@/components/ProfileMenu';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useInvitationPage } from '@/domain/referAFriend/useInvitationPage';
import { useNavigateToSupportChat } from '@/domain/supportChat/firstScreen';
import { isAndroid } from '@/platform/os';
import { useStatementProducts, useTaxDocumentProducts } from '../documents/documentProducts';
import './strings';

/**
 * Leaving isVisible out means that the item is shown, because the filter's default fills in true
 * for undefined.
 */
type Item = ProfileMenuItem & { isVisible?: boolean };
type Menu = { key: string; title: string; items: Item[] };

/** What the profile leads to, in sections; one without anything to open isn't there. */
export function useLandingMenus({ signOut }: { signOut: () => void }): Menu[] {
  // The array order is the order of the returned sections. These are hooks, so a section has to be
  // hidden by its items' flags and not by skipping its call.
  const menus = [useOwnItems(), useDocumentItems(), useHelpItems(signOut)];
  // Items are filtered before sections: with neither statements nor tax documents the documents
  // section has an empty list, and the second filter removes it. The help section stays in any
  // case, since help center, support and sign-out have no flag.
  return menus
    .map((menu) => ({ ...menu, items: menu.items.filter(({ isVisible = true }) => isVisible) }))
    .filter(({ items }) => items.length > 0);
}

function useOwnItems(): Menu {
  // ParamListBase accepts any route name, so the compiler doesn't check the names and params
  // passed to navigate in this section.
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const invitationPage = useInvitationPage();
  const items: Item[] = [
    {
      key: 'details',
      header: templateTs1('profilePersonalDetails'),
      subheader: templateTs1('profilePersonalDetailsSubheader'),
      icon: 'AccountProfile',
      onPress: () => navigate('Profile', { screen: 'ProfileDetails' }),
      analytics: ['ProfilePersonalDetails'],
    },
    {
      key: 'account',
      header: templateTs1('profileAccountSettings'),
      subheader: templateTs1('profileAccountSettingsSubheader'),
      icon: 'GenericSettings',
      onPress: () => navigate('Profile', { screen: 'Account' }),
      analytics: ['ProfileAccountSettings'],
    },
    {
      key: 'banking-settings',
      header: templateTs1('profileBankingSettings'),
      subheader: templateTs1('profileBankingSettingsSubheader'),
      icon: 'GenericChecking',
      onPress: () => navigate('BankingSettings', { screen: 'BankingSettingsMenu' }),
      analytics: ['ProfileBankingSettings'],
      isVisible: useAppSelector(selectIsBankingActiveUser),
    },
    {
      key: 'referral',
      header: templateTs1('profileReferral'),
      icon: 'AccountPlus',
      // The check narrows the type for the spread, which turns the page into navigate's arguments.
      // The row is hidden by the same condition, so it isn't shown without a destination.
      onPress: () => invitationPage && navigate(...invitationPage),
      analytics: ['ProfileReferral'],
      isVisible: invitationPage !== undefined,
    },
  ];
  return { key: 'you', title: templateTs1('profileYou'), items };
}

function useDocumentItems(): Menu {
  const { navigate } = useNavigation();
  const items: Item[] = [
    {
      key: 'statements',
      header: templateTs1('profileStatements'),
      icon: 'AccountStatements',
      onPress: () => navigate('Profile', { screen: 'Statements' }),
      analytics: ['ProfileStatements'],
      isVisible: useStatementProducts().mayHaveAny,
    },
    {
      key: 'tax-documents',
      header: templateTs1('profileTaxDocuments'),
      icon: 'AccountTerms',
      onPress: () => navigate('Profile', { screen: 'TaxDocumentProductSelect' }),
      analytics: ['ProfileTaxDocuments'],
      isVisible: useTaxDocumentProducts().mayHaveAny,
    },
  ];
  return { key: 'documents', title: templateTs1('profileDocuments'), items };
}

function useHelpItems(signOut: () => void): Menu {
  const { navigate } = useNavigation();
  const navigateToSupportChat = useNavigateToSupportChat();
  const { isPlusUser } = useIsPlusUser({});
  const items: Item[] = [
    {
      key: 'find-atm',
      header: templateTs1('profileFindAnATM'),
      icon: 'AccountLocateAtm',
      // The Plus check comes first, so a Plus user on Android gets the interstitial too. Others
      // leave for the browser on Android and get the in-app screen elsewhere.
      onPress: () => {
        if (isPlusUser) {
          navigate('Profile', { screen: 'FindAnATMInterstitial', params: { isModal: true } });
        } else if (isAndroid()) openUrlInBrowser(config.FIND_AN_ATM_URL);
        else navigate('Profile', { screen: 'FindAnATM' });
      },
      analytics: ['ProfileFindAnATM'],
      isVisible: useAppSelector(selectIsBankingActiveUser),
    },
    {
      key: 'help-center',
      header: templateTs1('profileHelpCenter'),
      icon: 'GenericInfo',
      onPress: () => openUrlInBrowser(config.VANTU_HELP_URL),
      analytics: ['ProfileHelpCenter'],
    },
    {
      key: 'contact-support',
      header: templateTs1('contactSupport'),
      icon: 'AccountSupport',
      onPress: () => navigateToSupportChat('PROFILE'),
      analytics: ['ProfileContactSupport'],
    },
    {
      key: 'sign-out',
      header: templateTs1('profileSignOut'),
      icon: 'AccountSignOut',
      onPress: signOut,
      analytics: ['ProfileSignOut'],
    },
  ];
  return { key: 'help', title: templateTs1('profileHelp'), items };
}
