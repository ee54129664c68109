import {
  type NavigationProp,
  type NavigatorScreenParams,
  useNavigation,
} from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { BuilderCardStackRoutes } from '@/modules/banking/builderCard/routes';

export type CheckDepositScreen =
  'CheckDepositV2' | 'CheckDeposit' | 'CheckDepositCrossSellInterstitial';

/** The screens behind the tasks, as the carousel opens them. */
type HomeTaskRoutes = BuilderCardStackRoutes & {
  ConfirmPermanentCard: NavigatorScreenParams<{ ConfirmPermanentCardAddress: undefined }>;
  MoveMoney: NavigatorScreenParams<
    { DirectDeposit: Record<string, never> } & Record<CheckDepositScreen, undefined>
  >;
  SavePocket: NavigatorScreenParams<{ SavePocketGoalName: undefined }>;
  CreditBuilderDetail: NavigatorScreenParams<{ CreditBuilderSetAsideFunds: { isModal: true } }>;
};

/** The way to the screens of one task, and whether the app has them. */
export function useTaskScreens(stack: keyof HomeTaskRoutes, screen?: string) {
  const navigation = useNavigation<NavigationProp<HomeTaskRoutes>>();
  return { hasScreens: hasRoute(navigation, stack, screen), navigate: navigation.navigate };
}
