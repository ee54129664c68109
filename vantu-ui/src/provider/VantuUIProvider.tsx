import PlusJakartaSans_700Bold from '@expo-google-fonts/plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf';
import { ThemeProvider } from '@shopify/restyle';
import { createContext, type ReactNode, useEffect } from 'react';
import { AnnouncementProvider } from '../accessibility/AnnouncementProvider';
import { watchScrollAreas } from '../accessibility/watchScrollAreas';
import { AnalyticsContext, type KitAnalytics } from '../analytics/AnalyticsContext';
import { SkeletonProvider } from '../skeleton/SkeletonProvider';
import { FONT_FAMILY } from '../theme/typography';
import { VANTU_THEME_CONFIG } from '../theme/vantuThemeConfig';
import { E2ETestProvider, type E2ETestSwitches } from './E2ETestProvider';

/** Font files by family, for text on a drawing canvas. */
export type FontMap = Readonly<Record<string, readonly number[]>>;

export const fontMap: FontMap = { [FONT_FAMILY.CORVEL_BOLD]: [PlusJakartaSans_700Bold] };

/** The font files by family that text on a drawing canvas is set in. */
export const CanvasFontContext = createContext<FontMap>(fontMap);

export interface VantuUIConfig {
  /** "__UNSAFE-inherit" gives the theme alone and leaves the rest to a kit root around this one. */
  analytics: KitAnalytics | '__UNSAFE-inherit';
  e2eLaunchArgs?: Partial<E2ETestSwitches>;
  canvasFontConfig?: FontMap;
}

interface VantuUIProviderProps {
  config: VantuUIConfig;
  children: ReactNode;
}

/** The root every component of the kit needs above it. */
export function VantuUIProvider({ config, children }: VantuUIProviderProps) {
  const { analytics, e2eLaunchArgs, canvasFontConfig = fontMap } = config;
  if (analytics === '__UNSAFE-inherit') {
    return <ThemeProvider theme={VANTU_THEME_CONFIG}>{children}</ThemeProvider>;
  }
  return (
    <ThemeProvider theme={VANTU_THEME_CONFIG}>
      <ScrollAreaWatch />
      <AnnouncementProvider>
        <SkeletonProvider>
          <AnalyticsContext value={analytics}>
            <E2ETestProvider value={e2eLaunchArgs}>
              <CanvasFontContext value={canvasFontConfig}>{children}</CanvasFontContext>
            </E2ETestProvider>
          </AnalyticsContext>
        </SkeletonProvider>
      </AnnouncementProvider>
    </ThemeProvider>
  );
}

function ScrollAreaWatch() {
  useEffect(watchScrollAreas, []);
  return null;
}
