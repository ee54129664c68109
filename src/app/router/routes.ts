import type { NavigatorScreenParams } from '@react-navigation/native';
import type { GraduationRoutes } from '@/modules/creditBuilder/graduation/routes';
import type { MoveMoneyRoutes } from '@/modules/moneyMovement/routes';
import type { PasscodeSignInRoutes, SignInRoutes } from '@/modules/signIn/routes';
import type { WalletEcomStackRoutes } from '@/modules/wallet/checkout/routes';
import type { WebViewRoutes } from '@/modules/webView/routes';
import type { LandingRoutes } from '@/tabs/landing/routes';

/** The root stacks, of which one at a time is mounted, and what opens over any of them. */
export type RootStackRoutes = {
  Auth: NavigatorScreenParams<SignInRoutes> | undefined;
  PasscodeReturn: NavigatorScreenParams<PasscodeSignInRoutes> | undefined;
  App:
    | NavigatorScreenParams<
        LandingRoutes &
          GraduationRoutes & { MoveMoney: NavigatorScreenParams<MoveMoneyRoutes> | undefined }
      >
    | undefined;
  Ecom: NavigatorScreenParams<WalletEcomStackRoutes> | undefined;
  PostBankingOnboarding: undefined;
  WebView: NavigatorScreenParams<WebViewRoutes>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackRoutes {}
  }
}
