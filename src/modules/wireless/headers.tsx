import type { ColorKey } from 'vantu-ui/theme/colors';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import {
  type HeaderNavigation,
  leaveScreen,
  type NavigationAction,
} from '@/core/header/leaveScreen';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { BackButtonAction } from '@/core/header/secondLevelHeaders';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessRoutes } from './routes';
import '@/core/products/productStrings';
import './strings';

type Place = Pick<HeaderRendererProps, 'navigation'>;

interface StandardHeader {
  title?: string;
  canGoBack?: boolean;
  backgroundColor?: ColorKey;
  /** Takes the place of leaving, to ask first. */
  onExitPress?: (navigation: HeaderRendererProps['navigation']) => void;
  navigationAction?: NavigationAction;
}

/** A close button, and the way back where it is wished. */
export const createStandardHeader =
  ({
    title = templateTs1('wireless'),
    canGoBack = false,
    backgroundColor,
    onExitPress,
    navigationAction = 'go-to-parent',
  }: StandardHeader = {}) =>
  ({ navigation }: Place) =>
    renderNavigationHeader({
      title,
      isFlowTitle: true,
      hideVantuLogo: true,
      canGoBack,
      goBack: navigation.goBack,
      backgroundColor,
      headerRight: createNavigationCloseButton({
        navigation,
        navigationAction,
        onPress: onExitPress && (() => onExitPress(navigation)),
      }),
    });

export const createBackOnlyHeader =
  (title = templateTs1('wireless')) =>
  ({ navigation }: Place) =>
    renderNavigationHeader({
      title,
      isFlowTitle: true,
      hideVantuLogo: true,
      canGoBack: true,
      goBack: navigation.goBack,
    });

/** Under the date of the payment, as the list has shown it. */
export const renderPaymentDetailHeader = ({ route, navigation }: Place & { route: object }) => {
  const { params } = route as { params?: WirelessRoutes['PaymentDetail'] };
  const title = params?.paymentDate || templateTs1('wirelessPaymentDetailScreenTitle');
  return createBackOnlyHeader(title)({ navigation });
};

/** Leaves the phone plan, however deep the customer is in it. */
export const createWirelessLandingHeaderLeft = (navigation: HeaderNavigation) => (
  <BackButtonAction
    backTitle={templateTs1('wirelessLandingBack')}
    onPress={() => leaveScreen(navigation, 'go-to-parent')}
  />
);
