import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { ProgressHeaderTitle } from '@/components/onboarding/banking/headerTitles';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import type { GrovaneShopperRoutes } from '../routes';
import { GrovaneShopperContactInfo } from './GrovaneShopperContactInfo';
import { GrovaneShopperIdentityInterstitial } from './GrovaneShopperIdentityInterstitial';
import { GrovaneShopperName } from './GrovaneShopperName';
import { PROGRESS } from './progress';

const Stack = createNativeStackNavigator<GrovaneShopperRoutes>();

/** Opening a checking account for a shopper of the retail partner. */
export const GrovaneShopperStack = () => (
  <AuthForOnboardingProvider>
    <Stack.Navigator screenOptions={{ orientation: 'portrait', header }}>
      <Stack.Screen name="GrovaneShopperName" component={GrovaneShopperName} />
      <Stack.Screen
        name="AuthForOnboarding"
        component={AuthForOnboardingStack}
        options={{ headerShown: false }}
      />
      <Stack.Screen name="GrovaneShopperContactInfo" component={GrovaneShopperContactInfo} />
      <Stack.Screen
        name="GrovaneShopperIdentityInterstitial"
        component={GrovaneShopperIdentityInterstitial}
      />
    </Stack.Navigator>
  </AuthForOnboardingProvider>
);

const header = ({ navigation }: HeaderRendererProps) =>
  renderNavigationHeader({
    hideVantuLogo: true,
    headerTitle: <GrovaneShopperProgressIndicator />,
    backgroundColor: 'backgroundSecondary',
    canGoBack: navigation.canGoBack(),
    goBack: navigation.goBack,
    headerRight: createNavigationCloseButton({ navigation }),
  });

const GrovaneShopperProgressIndicator = () => (
  <ProgressHeaderTitle
    currentStep={PROGRESS.step}
    totalSteps={PROGRESS.totalSteps}
    product="Cash"
    testID="grovane-shopper-progress-bar"
  />
);
