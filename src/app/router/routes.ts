import type { NavigatorScreenParams } from '@react-navigation/native';
import type { LandingRoutes } from '@/modules/home/routes';
import type { PasscodeSignInRoutes, SignInRoutes } from '@/modules/signIn/routes';

/** The root stacks, of which one at a time is mounted. */
export type RootStackRoutes = {
  Auth: NavigatorScreenParams<SignInRoutes> | undefined;
  PasscodeReturn: NavigatorScreenParams<PasscodeSignInRoutes> | undefined;
  App: NavigatorScreenParams<LandingRoutes> | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackRoutes {}
  }
}
