/*
 * Assembles the navigation stack for inviting friends and gives three of its four screens their
 * own header. The options are functions of `navigation`, because their buttons have to navigate,
 * and the titles are looked up when the options are computed. The strings are imported for their
 * side effect, so that those lookups find them.
 */
import type {
  NativeStackNavigationOptions,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import {
  createNavigationCloseButton,
  createNavigationInfoButton,
} from '@/core/header/headerButtons';
import { renderNavigationHeader, screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BankingReferAFriendDetailsScreen } from './referrer/BankingReferAFriendDetailsScreen';
import { BankingReferAFriendReminderScreen } from './referrer/BankingReferAFriendReminderScreen';
import { BankingReferAFriendScreen } from './referrer/BankingReferAFriendScreen';
import { ReferAFriendPhoneSelectorScreen } from './referrer/ReferAFriendPhoneSelectorScreen';
import './referrer/strings';
import type { ReferAFriendRoutes } from './routes';

/**
 * Ties each options function to its route, so that `navigation` and `route.params` have the right
 * types.
 */
type Screen<Name extends keyof ReferAFriendRoutes> = NativeStackScreenProps<
  ReferAFriendRoutes,
  Name
>;

/**
 * This screen draws its whole header itself, with an info button on the left where a back button
 * would be, and its close button leaves the stack for the parent.
 */
const mainOptions = ({
  navigation,
  route,
}: Screen<'BankingReferAFriendScreen'>): NativeStackNavigationOptions => ({
  // The header renderer is given finished elements, hence the `()` after each button factory; the
  // other two screens hand the factory's function to `headerRight` uncalled.
  header: () =>
    renderNavigationHeader({
      hideVantuLogo: true,
      canGoBack: false,
      title: templateTs1('bankingReferAFriendTitle'),
      headerLeft: createNavigationInfoButton({
        // The details get the same params as this screen.
        onPress: () => navigation.navigate('BankingReferAFriendDetails', route.params),
        analytics: ['BankingReferAFriendScreenInfoButton'],
      })(),
      headerRight: createNavigationCloseButton({
        navigation,
        navigationAction: 'go-to-parent',
        analytics: ['BankingReferAFriendScreenCloseButton'],
      })(),
    }),
});

/**
 * The details lie above another screen of the stack, so closing goes back one step and not to the
 * parent. The native back button is hidden, which leaves the close button as the header's one way
 * out.
 */
const detailsOptions = ({ navigation }: Screen<'BankingReferAFriendDetails'>) =>
  screenOptions({
    title: templateTs1('bankingReferAFriendDetailsTitle'),
    animation: 'slide_from_bottom',
    headerBackVisible: false,
    headerRight: createNavigationCloseButton({
      navigation,
      navigationAction: 'go-back',
      analytics: ['BankingReferAFriendDetailsInfoCloseButton'],
    }),
  });

/**
 * Looks like the details page, but its close button goes to the parent, so it ends the whole flow.
 */
const reminderOptions = ({ navigation }: Screen<'BankingReferAFriendReminderInterstitial'>) =>
  screenOptions({
    title: templateTs1('bankingReferAFriendReminderInterstitialTitle'),
    animation: 'slide_from_bottom',
    headerBackVisible: false,
    headerRight: createNavigationCloseButton({
      navigation,
      navigationAction: 'go-to-parent',
      analytics: ['BankingReferAFriendReminderInterstitialCloseButton'],
    }),
  });

/** Where customers invite friends from their contacts. */
export const ReferAFriendStack = makeStack<ReferAFriendRoutes>({
  BankingReferAFriendScreen: { screen: BankingReferAFriendScreen, options: mainOptions },
  BankingReferAFriendPhoneSelector: ReferAFriendPhoneSelectorScreen,
  BankingReferAFriendDetails: { screen: BankingReferAFriendDetailsScreen, options: detailsOptions },
  BankingReferAFriendReminderInterstitial: {
    screen: BankingReferAFriendReminderScreen,
    options: reminderOptions,
  },
});
