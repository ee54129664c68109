import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { TamloAboutScreen } from './outcome/TamloAboutScreen';
import type { TamloQRScreens } from './routes';
import { TamloScreen } from './TamloScreen';
import './strings';

function renderPayHeader({ navigation, route, options }: HeaderRendererProps) {
  const { isModal = true } = (route.params ?? {}) as NonNullable<
    TamloQRScreens['PayWithVANTUScreen']
  >;
  return renderNavigationHeader({
    title: options.title,
    canGoBack: !isModal,
    goBack: navigation.goBack,
    headerRight: createNavigationCloseButton({ navigation, navigationAction: 'go-to-parent' }),
    hideVantuLogo: true,
  });
}

const Stack = makeStack<TamloQRScreens>(
  {
    PayWithVANTUScreen: { screen: TamloScreen, options: { header: renderPayHeader } },
    PayWithVANTUAboutScreen: TamloAboutScreen,
  },
  { screenOptions: { title: templateTs1('wallet'), presentation: 'containedModal' } },
);

/** Registers are for phones: partners' pages have no camera to hold up to one. */
export const TamloQRStack = () => (isWeb() ? null : <Stack />);
