import { ApplicationStack, type Place } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { TamloWalletEcomLogo, TamloWalletL2Logo } from '@/core/header/productTitles';
import {
  selectIsWelcomeScreenEntryPoint,
  selectTamloEntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { selectTamloEcommManageMode, selectWalletEcomIsPrefill } from '@/domain/wallet/tamloSlice';
import { useAsksForIdentity } from './checkout/profile/useAsksForIdentity';
import { checkoutScreens } from './checkout/screens';
import { organicScreens } from './organic/screens';
import { CHECKOUT_STEPS, ORGANIC_STEPS, type WalletOnboardingScreens } from './stack/screens';
import { WalletInReviewScreen } from './WalletInReviewScreen';
import '@/components/onboarding/strings';
import './strings';

const pages: WalletOnboardingScreens = {
  ...organicScreens,
  ...checkoutScreens,
  WalletInReviewScreen: { component: WalletInReviewScreen, header: 'own', noWayBack: 'always' },
};

/** Joining the wallet: in a partner's checkout, from the workplace product, or on one's own. */
export function OnboardingWalletStack() {
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();
  const isInCheckout = useAppSelector(selectTamloEntryPoint) === 'ecom';
  // Whoever only looks after their wallet gets no welcome offer, and has no steps to go.
  const isManaging = useAppSelector(selectTamloEcommManageMode) === true;
  const skippedSteps = useSkippedSteps(isInCheckout);
  const showDeals = !isManaging;
  const inCheckout = {
    title: <TamloWalletEcomLogo />,
    backgroundColor: 'backgroundPrimary',
    showDeals,
  } as const;
  const askInCheckout =
    (eventName?: string) =>
    ({ navigation }: Place) =>
      navigation.navigate('WalletEcomExitSpeedBumpModal', { eventName });
  const onItsOwn = { title: <TamloWalletL2Logo />, backgroundColor: 'backgroundPrimary' } as const;
  return (
    <AuthForOnboardingProvider>
      <ApplicationStack
        pages={pages}
        name={{
          text: templateTs1(isInCheckout ? 'tamloWallet' : 'vantuWalletFrontDoorHeader'),
          testID: 'wallet-onboarding-header-title',
          bars: isManaging
            ? undefined
            : { skippedSteps, product: 'Wallet', testID: 'wallet-onboarding-progress-bar' },
        }}
        leave={() => exitOnboarding({ manualStatus: 'APPROVED' })}
        ask={(_, { keepsNothing }) =>
          showOnboardingExitSpeedbump({
            product: 'Wallet',
            header: templateTs1('onboardingExitSpeedbumpHeader'),
            subheader: templateTs1(
              keepsNothing
                ? 'onboardingExitSpeedbumpPreAuthSubheader'
                : 'onboardingExitSpeedbumpSubheader',
            ),
          })
        }
        headers={{
          ending: onItsOwn,
          page: onItsOwn,
          checkoutStep: { showDeals },
          checkout: { ...inCheckout, ask: askInCheckout() },
          declined: { ...inCheckout, showDeals: false, ask: askInCheckout('FAILED_DECLINED') },
        }}
        closeEvent={() => 'WalletOnboardingExitButton'}
      />
    </AuthForOnboardingProvider>
  );
}

function useSkippedSteps(isInCheckout: boolean) {
  const hasProvenNumber = useAppSelector(selectIsWelcomeScreenEntryPoint);
  const isPrefilled = useAppSelector(selectWalletEcomIsPrefill);
  const asksForIdentity = useAsksForIdentity();
  if (!isInCheckout) {
    return [CHECKOUT_STEPS.card, ...(hasProvenNumber ? [ORGANIC_STEPS.phone] : [])];
  }
  return [
    ...(isPrefilled ? [CHECKOUT_STEPS.name] : []),
    ...(asksForIdentity ? [] : [CHECKOUT_STEPS.identity]),
  ];
}
