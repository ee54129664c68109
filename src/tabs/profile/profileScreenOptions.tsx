import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/closeButtonHeaders';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import {
  baseNavigationHeaderOptions,
  renderNavigationHeader,
  screenOptions,
} from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileRoutes } from './routes';
import './details/strings';
import './findAtm/strings';
import './referral/strings';

type Screen<Name extends keyof ProfileRoutes> = {
  navigation: NativeStackNavigationProp<ProfileRoutes, Name>;
  route: RouteProp<ProfileRoutes, Name>;
};
type AnyScreen = { navigation: NativeStackNavigationProp<ParamListBase> };

export const findAnATMInterstitialOptions = ({ navigation }: AnyScreen) =>
  screenOptions({
    title: templateTs1('vantuCashSinglePlus'),
    header: baseNavigationHeaderOptions,
    headerBackVisible: false,
    isInterstitial: true,
    headerRight: createNavigationCloseButton({
      navigation,
      analytics: ['FindAnATMInterstitialX'],
    }),
    animation: 'slide_from_bottom',
  });

/** For a screen that belongs to the account's settings, wherever it was opened from. */
export const accountChildOptions =
  (title: string) =>
  ({ navigation }: Screen<'Notifications'>): NativeStackNavigationOptions => {
    const backToAccount = () => navigation.popTo('Account');
    return {
      title,
      header: () =>
        renderNavigationHeader({
          title,
          canGoBack: true,
          goBack: backToAccount,
          headerRight: createNavigationCloseButton({ onPress: backToAccount }),
        }),
    };
  };

export const addressOptions = ({ route }: Screen<'EditAddress'>): NativeStackNavigationOptions => ({
  title:
    route.params?.type === 'MAILING'
      ? templateTs1('profileDetailsMailingAddressHeader')
      : templateTs1('profileDetailsHomeAddressHeader'),
  // The form brings its own header.
  headerShown: false,
});

export const referralOptions = ({ route }: Screen<'Referral'>): NativeStackNavigationOptions => {
  const title = templateTs1('navigationReferralTitle');
  return route.params?.isModal === false
    ? { title, header: baseNavigationHeaderOptionsWithCloseButton }
    : { title, header: baseNavigationHeaderOptions, presentation: 'containedModal' };
};

export const changeUsernameOptions = ({ navigation }: AnyScreen): NativeStackNavigationOptions => ({
  animation: 'slide_from_bottom',
  header: () =>
    renderNavigationHeader({
      hideVantuLogo: true,
      canGoBack: false,
      headerRight: createNavigationCloseButton({
        navigation,
        navigationAction: 'pop-to-top',
        analytics: ['ChangeUsernameExitButton'],
      }),
    }),
});
