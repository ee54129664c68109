import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import {
  createNavigationCloseButton,
  createNavigationInfoButton,
} from '@/core/header/headerButtons';
import {
  baseNavigationHeaderOptions,
  renderNavigationHeader,
  screenOptions,
} from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BankingReferAFriendDetailsScreen } from './referrer/BankingReferAFriendDetailsScreen';
import { BankingReferAFriendReminderScreen } from './referrer/BankingReferAFriendReminderScreen';
import { BankingReferAFriendScreen } from './referrer/BankingReferAFriendScreen';
import { ReferAFriendPhoneSelectorScreen } from './referrer/ReferAFriendPhoneSelectorScreen';
import './referrer/strings';
import type { ReferAFriendRoutes } from './routes';

const Stack = createNativeStackNavigator<ReferAFriendRoutes>();

/** Where customers invite friends from their contacts. */
export const ReferAFriendStack = () => (
  <Stack.Navigator
    initialRouteName="BankingReferAFriendScreen"
    screenOptions={{ header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' }}
  >
    <Stack.Screen
      name="BankingReferAFriendScreen"
      component={BankingReferAFriendScreen}
      options={mainOptions}
    />
    <Stack.Screen
      name="BankingReferAFriendPhoneSelector"
      component={ReferAFriendPhoneSelectorScreen}
    />
    <Stack.Screen
      name="BankingReferAFriendDetails"
      component={BankingReferAFriendDetailsScreen}
      options={detailsOptions}
    />
    <Stack.Screen
      name="BankingReferAFriendReminderInterstitial"
      component={BankingReferAFriendReminderScreen}
      options={reminderOptions}
    />
  </Stack.Navigator>
);

type Screen<Name extends keyof ReferAFriendRoutes> = NativeStackScreenProps<
  ReferAFriendRoutes,
  Name
>;

const mainOptions = ({
  navigation,
  route,
}: Screen<'BankingReferAFriendScreen'>): NativeStackNavigationOptions => ({
  header: () =>
    renderNavigationHeader({
      hideVantuLogo: true,
      canGoBack: false,
      title: templateTs1('bankingReferAFriendTitle'),
      headerLeft: createNavigationInfoButton({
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
