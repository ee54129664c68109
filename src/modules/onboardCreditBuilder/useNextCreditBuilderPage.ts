import {
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import {
  type CreditBuilderHost,
  determineCreditBuilderResponseState,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import type { CreditBuilderApplication } from '@/domain/creditBuilder/onboarding/endpoints';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';

type Routes = Pick<NavigationState, 'routes'>['routes'];

/** Where the customer came from, as the first page that was told has it. */
export const findHost = ({ routes }: { routes: Routes }): CreditBuilderHost | undefined =>
  routes
    .map(({ params }) => (params as { hostScreen?: CreditBuilderHost } | undefined)?.hostScreen)
    .find((host) => host !== undefined);

/** Gives a function that opens the page for what became of the application. No page knows which that is. */
export function useNextCreditBuilderPage() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (application: CreditBuilderApplication) => {
    const hostScreen = findHost(navigation.getState());
    const route = determineCreditBuilderResponseState(application, hostScreen);
    // Who is signed in has no sign-in to go back to, and begins anew here.
    const isThere = hasRoute(navigation, route.name);
    openOnboardingRoute(
      navigation,
      isThere ? route : { name: 'OnboardingCreditBuilderScreen', params: { hostScreen } },
    );
  };
}
