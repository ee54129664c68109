import { type ApplicationPages, ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { Partner } from '@/core/products/partner';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import type { GrovaneShopperRoutes } from '../routes';
import { GrovaneShopperContactInfo } from './GrovaneShopperContactInfo';
import { GrovaneShopperIdentityInterstitial } from './GrovaneShopperIdentityInterstitial';
import { GrovaneShopperName } from './GrovaneShopperName';
import '@/components/onboarding/strings';

/** The flow is the beginning of a longer one, so its progress stands at the first step throughout. */
const screens: ApplicationPages<GrovaneShopperRoutes> = {
  GrovaneShopperName: {
    component: GrovaneShopperName,
    header: 'step',
    step: 0,
    keepsNothing: true,
  },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own', step: 0 },
  GrovaneShopperContactInfo: { component: GrovaneShopperContactInfo, header: 'step', step: 0 },
  GrovaneShopperIdentityInterstitial: {
    component: GrovaneShopperIdentityInterstitial,
    header: 'step',
    step: 0,
  },
};

/** Opening a checking account for a shopper of the retail partner. */
export function GrovaneShopperStack() {
  const partner = Partner.GROVANE_SHOPPER;
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding({ partner });
  return (
    <AuthForOnboardingProvider>
      <ApplicationStack
        pages={screens}
        name={checkingName({
          totalSteps: 5,
          product: 'Cash',
          testID: 'grovane-shopper-progress-bar',
        })}
        leave={() => exitOnboarding()}
        ask={(_, { keepsNothing }) =>
          showOnboardingExitSpeedbump({
            product: 'Cash',
            subheader: keepsNothing
              ? templateTs1('onboardingExitSpeedbumpPreAuthSubheader')
              : undefined,
          })
        }
      />
    </AuthForOnboardingProvider>
  );
}
