import type { ReactNode } from 'react';
import { createIFrameCloseButton, createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { TamloWalletEcomLogo, TamloWalletL2Logo } from '@/core/header/productTitles';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { selectTamloEcommManageMode } from '@/domain/wallet/tamloSlice';
import type { WalletOnboardingRoutes } from '../routes';
import { WalletOnboardingHeaderTitle, WalletOnboardingProgressBar } from './progress';
import '@/components/onboarding/strings';

/**
 * - `step`: one of the questions, with how far they have come. In a partner's checkout it shows the
 *   welcome offer too.
 * - `checkout`: a page in a partner's checkout, which is closed there; `checkoutWithBack` has a way back.
 * - `declined`: the same for whoever was declined, of which the checkout hears.
 * - `page`: a page of the app's own, beside the steps; `pageWithBack` has a way back.
 * - `prompt`: the same within a flow that can't be gone back out of.
 * - `ending`: the wallet is open, so that leaving costs nothing.
 * - `own`: the page brings its header.
 * - `dialog`: it lies over the page below.
 */
export type WalletHeader =
  | 'step'
  | 'checkout'
  | 'checkoutWithBack'
  | 'declined'
  | 'page'
  | 'pageWithBack'
  | 'prompt'
  | 'ending'
  | 'own'
  | 'dialog';

type Render = (props: HeaderRendererProps) => ReactNode;
type Routes = readonly (keyof WalletOnboardingRoutes)[];

/** What came before them is done, and can't be done again. */
const SCREENS_WITHOUT_BACK_NAVIGATION: Routes = [
  'WalletOnboardingSetPasscodeScreen',
  'WalletOnboardingSetPasscodeScreenV2',
  'WalletOrganicOnboardingSetPasscodeScreen',
  'WalletEcomOnboardingFirstLastNameScreen',
  'WalletEcomOnboardingConfirmProfileScreen',
  'WalletEcomOnboardingSetPasscodeScreen',
  'WalletEcomOnboardingAddCardScreen',
];

const PRE_OTP_SCREENS: Routes = [
  'WalletOrganicOnboardingWelcomeInterstitialScreen',
  'WalletOnboardingStartPhonePasswordlessScreen',
];

const isOneOf = (routes: Routes, name: string) => (routes as readonly string[]).includes(name);

export const walletOnboardingCanGoBack = (name: string) =>
  !isOneOf(SCREENS_WITHOUT_BACK_NAVIGATION, name);

/** Only after the sign-in there is something to come back to. */
export const walletOnboardingExitSpeedbumpSubheader = (name: string) =>
  templateTs1(
    isOneOf(PRE_OTP_SCREENS, name)
      ? 'onboardingExitSpeedbumpPreAuthSubheader'
      : 'onboardingExitSpeedbumpPostAuthSubheader',
  );

/** Draws the headers of all ways into the wallet. */
export function useWalletHeaders(): Record<WalletHeader, Render> {
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();
  // Whoever only looks after their wallet gets no welcome offer.
  const showDeals = useAppSelector(selectTamloEcommManageMode) !== true;

  const closeButton = (name: string) =>
    createNavigationCloseButton({
      analytics: ['WalletOnboardingExitButton'],
      onPress: () =>
        showOnboardingExitSpeedbump({
          product: 'Wallet',
          header: templateTs1('onboardingExitSpeedbumpHeader'),
          subheader: walletOnboardingExitSpeedbumpSubheader(name),
        }),
    });
  const checkout = (
    { navigation }: HeaderRendererProps,
    options: { canGoBack?: boolean; eventName?: string; showDeals?: boolean } = {},
  ) =>
    renderNavigationHeader({
      hideVantuLogo: true,
      headerTitle: TamloWalletEcomLogo,
      canGoBack: options.canGoBack ?? false,
      goBack: navigation.goBack,
      showDeals: options.showDeals ?? showDeals,
      headerRight: () => createIFrameCloseButton({ navigation, eventName: options.eventName }),
    });
  const page = (
    { navigation, route }: HeaderRendererProps,
    canGoBack: boolean,
    backgroundColor?: 'backgroundSecondary',
  ) =>
    renderNavigationHeader({
      hideVantuLogo: true,
      headerTitle: TamloWalletL2Logo,
      canGoBack,
      goBack: navigation.goBack,
      backgroundColor,
      headerRight: closeButton(route.name),
    });

  return {
    step: ({ navigation, route }) => {
      const isInCheckout = route.name.startsWith('WalletEcom');
      return renderNavigationHeader({
        hideVantuLogo: true,
        // An element, as the header calls a component like a function, which loses its state.
        headerTitle:
          isInCheckout && !showDeals ? (
            <WalletOnboardingHeaderTitle />
          ) : (
            <WalletOnboardingProgressBar />
          ),
        canGoBack: walletOnboardingCanGoBack(route.name) && navigation.canGoBack(),
        goBack: navigation.goBack,
        backgroundColor: 'backgroundSecondary',
        showDeals: isInCheckout && showDeals,
        headerRight: closeButton(route.name),
      });
    },
    checkout: (props) => checkout(props),
    checkoutWithBack: (props) => checkout(props, { canGoBack: true }),
    declined: (props) => checkout(props, { eventName: 'FAILED_DECLINED', showDeals: false }),
    page: (props) => page(props, false, 'backgroundSecondary'),
    pageWithBack: (props) => page(props, true),
    prompt: (props) => page(props, props.navigation.getState().index > 0),
    ending: () =>
      renderNavigationHeader({
        hideVantuLogo: true,
        headerTitle: TamloWalletL2Logo,
        canGoBack: false,
        headerRight: createNavigationCloseButton({
          analytics: ['WalletOnboardingExitButton'],
          onPress: () => exitOnboarding({ manualStatus: 'APPROVED' }),
        }),
      }),
    own: () => null,
    dialog: () => null,
  };
}
