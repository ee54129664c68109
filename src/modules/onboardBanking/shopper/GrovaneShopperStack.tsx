import { type ApplicationPages, ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { leaveScreen } from '@/core/header/leaveScreen';
import type { GrovaneShopperRoutes } from '../routes';
import { GrovaneShopperContactInfo } from './GrovaneShopperContactInfo';
import { GrovaneShopperIdentityInterstitial } from './GrovaneShopperIdentityInterstitial';
import { GrovaneShopperName } from './GrovaneShopperName';

/** The flow is the beginning of a longer one, so its progress stands at the first step throughout. */
const screens: ApplicationPages<GrovaneShopperRoutes> = {
  GrovaneShopperName: { component: GrovaneShopperName, header: 'step', step: 0 },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own', step: 0 },
  GrovaneShopperContactInfo: { component: GrovaneShopperContactInfo, header: 'step', step: 0 },
  GrovaneShopperIdentityInterstitial: {
    component: GrovaneShopperIdentityInterstitial,
    header: 'step',
    step: 0,
  },
};

/** Opening a checking account for a shopper of the retail partner. */
export const GrovaneShopperStack = () => (
  <AuthForOnboardingProvider>
    <ApplicationStack
      pages={screens}
      name={checkingName({
        totalSteps: 5,
        product: 'Cash',
        testID: 'grovane-shopper-progress-bar',
      })}
      leave={({ navigation }) => leaveScreen(navigation, 'pop-to-top')}
      ask={({ navigation }) => leaveScreen(navigation, 'pop-to-top')}
    />
  </AuthForOnboardingProvider>
);
