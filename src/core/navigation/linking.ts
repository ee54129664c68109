import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { MAGIC_LINK_PATH, PASSCODE_RESET_LINK_PATH } from '@/core/authUser/endpoints';
import { LINK_HOSTS } from '@/core/links/linkHosts';
import { routeOfLink } from '@/core/links/routeOfLink';
import { isWeb } from '@/platform/os';

type Linking = LinkingOptions<ReactNavigation.RootParamList>;

/** Which addresses lead into the app. Screens that aren't listed can't be opened from outside. */
export const linking: Linking = {
  prefixes: LINK_HOSTS.map((host) => `https://${host}/`),
  config: {
    screens: {
      Auth: {
        initialRouteName: 'Welcome',
        screens: {
          Welcome: 'link/welcome',
          MagicLink: MAGIC_LINK_PATH,
          PasscodeReset: PASSCODE_RESET_LINK_PATH,
        },
      },
      App: {
        initialRouteName: 'Landing',
        screens: {
          Landing: { screens: { HomeTab: { screens: { Balance: 'link/home' } } } },
          CreditBuilderGraduationInterstitial: 'link/credit-builder/graduation',
          MoveMoney: {
            screens: {
              HowToAddMoneyInterstitial: 'link/banking/how-to-add-money',
              VantuToVantuLink: 'link/vantuToVantu/*',
            },
          },
        },
      },
    },
  },
  getStateFromPath: (path, options) => routeOfLink(path) ?? getStateFromPath(path, options),
  // In a partner's page the address stays as the partner gave it.
  getPathFromState: (state, options) => (isWeb() ? '/' : getPathFromState(state, options)),
};
