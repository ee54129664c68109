import { templateTs1 } from '@/core/strings/templateTs1';
import { createNavigationCloseButton } from './headerButtons';
import type { HeaderNavigation } from './leaveScreen';
import { screenOptions } from './navigationHeader';

/** Options of a page that introduces something: it slides in from below, and is only closed. */
export const interstitialOptions =
  (titleKey: string, closeAnalyticsName: string) =>
  ({ navigation }: { navigation: HeaderNavigation }) =>
    screenOptions({
      title: templateTs1(titleKey),
      animation: 'slide_from_bottom',
      headerBackVisible: false,
      isInterstitial: true,
      headerRight: createNavigationCloseButton({ navigation, analytics: [closeAnalyticsName] }),
    });
