/*
 * Types the parameters of the main tabs and of the screen around them. A tab takes the routes of
 * its own stack, so one typed call can name both the tab and a screen inside it.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { DiscoverRoutes } from '@/tabs/discover/routes';
import type { HomeRoutes } from '@/tabs/home/routes';
import type { ProfileTabRoutes } from '@/tabs/profile/routes';
import type { WalletTabRoutes } from '@/tabs/wallet/routes';

export type LandingTabRoutes = {
  HomeTab: NavigatorScreenParams<HomeRoutes> | undefined;
  VantuUpsTab: NavigatorScreenParams<DiscoverRoutes> | undefined;
  WalletTab: NavigatorScreenParams<WalletTabRoutes> | undefined;
  ProfileTab: NavigatorScreenParams<ProfileTabRoutes> | undefined;
};

export type LandingRoutes = { Landing: NavigatorScreenParams<LandingTabRoutes> | undefined };
