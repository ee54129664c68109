import { HeaderTitle } from '@/components/onboarding/banking/headerTitles';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import {
  type HeaderOptions,
  type HeaderRendererProps,
  renderNavigationHeader,
} from '@/core/header/navigationHeader';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { resetMailingAddress } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCrossSellEntryPoint } from '@/domain/crossSell/entryPoint';
import {
  exitFromCrossSell,
  exitFromCrossSellDiscover,
  exitFromCrossSellEcom,
  useExitOnboarding,
} from '@/domain/onboarding/useExitOnboarding';
import { HeaderTitleWithProgressIndicator } from '../application/ProgressTitle';
import '@/components/onboarding/strings';
import '@/core/products/productStrings';

/**
 * - `progress`: a step of the application, with how far it has come. Closing asks first.
 * - `step`: one without a place in the count; `noWayBack`: one that can only be answered or left.
 * - `ending`, `notice`: what became of the application, on either background. Closing leaves at once.
 * - `offer`: a page that offers the account, left for the tab where the customer came from.
 * - `offerDetails`: a page that tells more of an offer, over it.
 * - `creditBuilder`: the offer that credit score opens too, and is gone back to.
 * - `checkout`: a page that also stands in a partner's checkout.
 * - `nextOffer`: something more for those who have the account.
 */
export type CrossSellHeader =
  | 'progress'
  | 'step'
  | 'noWayBack'
  | 'ending'
  | 'notice'
  | 'offer'
  | 'offerDetails'
  | 'creditBuilder'
  | 'checkout'
  | 'nextOffer';

type Header = (props: HeaderRendererProps) => React.ReactNode;

/** Draws the header of each kind. */
export function useCrossSellHeaders(): Record<CrossSellHeader, Header> {
  const dispatch = useAppDispatch();
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();

  const askBeforeExit = () =>
    showOnboardingExitSpeedbump({
      product: 'Cash',
      header: templateTs1('onboardingExitSpeedbumpHeader'),
      subheader: templateTs1('onboardingExitSpeedbumpPostAuthSubheader'),
    });
  const step =
    (header: HeaderOptions, onClose: () => void): Header =>
    ({ navigation }) =>
      renderNavigationHeader({
        hideVantuLogo: true,
        headerTitle: HeaderTitle,
        backgroundColor: 'backgroundSecondary',
        goBack: () => {
          // Another one may be chosen on the way back.
          dispatch(resetMailingAddress());
          navigation.goBack();
        },
        headerRight: createNavigationCloseButton({ onPress: onClose }),
        ...header,
      });
  const offer =
    (title: string, close: (props: HeaderRendererProps) => void, header?: HeaderOptions): Header =>
    (props) =>
      renderNavigationHeader({
        title,
        canGoBack: false,
        isInterstitial: true,
        headerRight: createNavigationCloseButton({
          onPress: () => close(props),
          analytics: [`${props.route.name}X`],
        }),
        ...header,
      });
  const leaveOffer = ({ navigation }: HeaderRendererProps) =>
    exitFromCrossSell(navigation, getEntryPoint());
  const cash = templateTs1('cashCapitalized');

  return {
    progress: step(
      { headerTitle: HeaderTitleWithProgressIndicator, canGoBack: true },
      askBeforeExit,
    ),
    step: step({ canGoBack: true }, askBeforeExit),
    noWayBack: step({ canGoBack: false, backgroundColor: 'backgroundPrimary' }, askBeforeExit),
    ending: step({ canGoBack: false }, () => exitOnboarding()),
    notice: step({ canGoBack: false, backgroundColor: 'backgroundPrimary' }, () =>
      exitOnboarding(),
    ),
    offer: offer(cash, leaveOffer),
    offerDetails: ({ navigation }) =>
      renderNavigationHeader({
        title: cash,
        canGoBack: true,
        goBack: navigation.goBack,
        isInterstitial: true,
      }),
    creditBuilder: offer(templateTs1('creditBuilder'), ({ navigation, route }) => {
      const params = route.params as { returnToScreen?: string } | undefined;
      if (params?.returnToScreen === 'CreditInsights') navigation.goBack();
      else exitFromCrossSellDiscover(navigation);
    }),
    checkout: offer(cash, (props) => {
      if (getEntryPoint()?.trigger === 'TAMLO_ECOM') exitFromCrossSellEcom(props.navigation);
      else leaveOffer(props);
    }),
    nextOffer: offer(' ', ({ navigation }) => landOn(navigation, HOME_LANDING)),
  };
}
