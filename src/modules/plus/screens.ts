import { createNavigationCloseButton } from '@/core/header/headerButtons';
import type { HeaderNavigation } from '@/core/header/leaveScreen';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { GetPlusRoutes } from './routes';

interface OptionsProps {
  navigation: HeaderNavigation;
  route: { params?: object };
}

/** Over the page that led here it has a way back; otherwise it is closed with its whole stack. */
function redIdirOptions({ navigation, route }: OptionsProps) {
  const { isModal = true }: NonNullable<GetPlusRoutes['RedIdir']> = route.params ?? {};
  return screenOptions(
    isModal
      ? { presentation: 'containedModal' }
      : {
          headerRight: createNavigationCloseButton({
            navigation,
            navigationAction: 'go-to-parent',
          }),
        },
  );
}

export const getPlusScreens = {
  RedIdir: {
    screen: lazyScreen(() => import('./RedIdirScreen'), 'RedIdirScreen'),
    options: redIdirOptions,
  },
};
