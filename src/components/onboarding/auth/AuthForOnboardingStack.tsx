/*
 * Runs the sign-in pages as a stack nested in a product's onboarding, under a header that looks
 * like the product's own. On mount it asks the provider whether a product is waiting for a
 * sign-in; if not, it goes straight back. Otherwise the route's params supply the phone number and
 * the progress, and the provider supplies the product. The header's close button and the
 * intercepted back action share one function that asks before leaving.
 */
import {
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { createStack } from '@/core/navigation/createStack';
import { useInterceptBack } from '@/core/navigation/useInterceptBack';
import { UI_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { ApplicationTitle } from '../ApplicationTitle';
import { beginsVisit } from '../beginsVisit';
import { useAuthForOnboardingContext } from './AuthForOnboardingProvider';
import { OnboardingCompletePasswordlessScreen } from './OnboardingCompletePasswordlessScreen';
import { OnboardingExistingAuthProfileInterstitialScreen } from './OnboardingExistingAuthProfileInterstitialScreen';
import {
  OnboardingExistingAuthProfileNoPasscode,
  OnboardingExistingAuthProfileWithPasscode,
} from './OnboardingExistingAuthProfileScreens';
import { OnboardingStartPasswordlessScreen } from './OnboardingStartPasswordlessScreen';
import type { AuthForOnboardingParams, AuthForOnboardingRoutes } from './routes';

const Stack = createStack<AuthForOnboardingRoutes>();

/** The sign-in inside a product's onboarding, mounted as the route "AuthForOnboarding" of its stack. */
export function AuthForOnboardingStack() {
  const { isSigningIn } = useAuthForOnboardingContext();
  // Decided once, on mount. exitAuthForOnboarding clears the callbacks that isSigningIn looks at,
  // so reading it on each render could swap the pages for BackToProduct during the exit and go
  // back one screen too many.
  const [isOver] = useState(() => !isSigningIn());
  return isOver ? <BackToProduct /> : <SignInPages />;
}

/** A browser remembers the sign-in, and its back button leads here when nothing else does any more. */
function BackToProduct() {
  const navigation = useNavigation();
  // In an effect, because navigating is a side effect that mustn't happen while rendering.
  useEffect(() => navigation.goBack(), [navigation]);
  return null;
}

function SignInPages() {
  const { params } = useRoute<RouteProp<ParamListBase>>();
  // The route may have been opened without params, so each of them has to be treated as possibly
  // absent.
  const { prefilledPhoneNumber } = (params ?? {}) as Partial<AuthForOnboardingParams>;
  const { getAuthForOnboardingProductType } = useAuthForOnboardingContext();
  const askToLeave = useAskToLeave();
  const header = useApplicationHeader(
    (params ?? {}) as Partial<AuthForOnboardingParams>,
    askToLeave,
  );
  // This is the navigation of the product's stack, which holds the sign-in as one route, not that
  // of the stack rendered below.
  const navigation = useNavigation<HeaderRendererProps['navigation']>();
  useInterceptBack(() => {
    // With a product page underneath, as in [Name, AuthForOnboarding] at index 1, the question is
    // left out. It is asked only at index 0, and only where beginsVisit holds.
    if (navigation.getState().index > 0 || !beginsVisit(navigation)) return false;
    askToLeave();
    return true;
  });
  return (
    <Stack.Navigator screenOptions={{ header, orientation: 'portrait' }}>
      <Stack.Screen
        name="OnboardingStartPasswordless"
        component={OnboardingStartPasswordlessScreen}
        initialParams={{
          productType: getAuthForOnboardingProductType(),
          prefilledPhoneNumber,
          showTOSAndPrivacyPolicies: true,
        }}
      />
      <Stack.Screen
        name="OnboardingCompletePasswordless"
        component={OnboardingCompletePasswordlessScreen}
      />
      <Stack.Screen
        name="OnboardingExistingAuthProfileInterstitial"
        component={OnboardingExistingAuthProfileInterstitialScreen}
      />
      <Stack.Screen
        name="OnboardingExistingAuthProfileWithPasscode"
        component={OnboardingExistingAuthProfileWithPasscode}
      />
      <Stack.Screen
        name="OnboardingExistingAuthProfileNoPasscode"
        component={OnboardingExistingAuthProfileNoPasscode}
      />
    </Stack.Navigator>
  );
}

function useAskToLeave() {
  const { showOnboardingExitSpeedbump } = useExitOnboarding();
  const { getAuthForOnboardingProductType } = useAuthForOnboardingContext();
  // The provider keeps this in a plain variable, so a change to it renders nothing anew; the value
  // is the one found at this render. It may be undefined, and then no product is looked up or
  // passed on.
  const productType = getAuthForOnboardingProductType();
  const product = productType && UI_PRODUCT_TYPE_MAP[productType];
  return () => showOnboardingExitSpeedbump({ product });
}

/** The header of the application that the customer signs in for, so that it stays one. */
function useApplicationHeader(
  { step = 0, totalSteps = 0 }: Partial<AuthForOnboardingParams>,
  askToLeave: () => void,
) {
  return ({ navigation, route }: HeaderRendererProps) => {
    // Compared by key, which is unique to each entry of the history, while a name could occur
    // twice.
    const isFirst = navigation.getState().routes[0]?.key === route.key;
    // canGoBack also counts the stacks around this one, so the first sign-in page can lead back to
    // the product. The arrow is withheld only when that first page also begins the visit. Missing
    // progress params arrive as 0 of 0.
    return renderNavigationHeader({
      hideVantuLogo: true,
      headerTitle: <ApplicationTitle progress={{ step, totalSteps }} />,
      isFlowTitle: true,
      canGoBack: navigation.canGoBack() && !(isFirst && beginsVisit(navigation)),
      goBack: navigation.goBack,
      backgroundColor:
        route.name === 'OnboardingExistingAuthProfileInterstitial'
          ? 'backgroundPrimary'
          : 'backgroundSecondary',
      headerRight: createNavigationCloseButton({
        onPress: askToLeave,
      }),
    });
  };
}
