import { HeaderBackContext } from '@react-navigation/elements';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { VANTU_THEME_CONFIG } from 'vantu-ui/theme/vantuThemeConfig';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';

const SHEET_THEME = {
  ...NAVIGATION_THEME,
  colors: {
    ...NAVIGATION_THEME.colors,
    background: VANTU_THEME_CONFIG.colors.backgroundSecondary,
  },
};

/** The page's title stays what the screen below the sheet made it. */
const UNTITLED = { enabled: false };

/** Lets a sheet have pages of its own, while the screen below it stays where it is. */
export const PaySheetNavigationContainer = ({ children }: { children: ReactNode }) => (
  <NavigationIndependentTree>
    <NavigationContainer theme={SHEET_THEME} documentTitle={UNTITLED}>
      {/* On the first page there is no way back to the screen below. */}
      <HeaderBackContext value={undefined}>{children}</HeaderBackContext>
    </NavigationContainer>
  </NavigationIndependentTree>
);
