import { HeaderBackContext } from '@react-navigation/elements';
import {
  NavigationContainer,
  NavigationIndependentTree,
  type ParamListBase,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import { focusHeading } from 'vantu-ui/accessibility/focusHeading';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTU_THEME_CONFIG } from 'vantu-ui/theme/vantuThemeConfig';
import { baseActionSheetNavigationHeaderOptions } from '@/core/header/closeButtonHeaders';
import { createStack } from '@/core/navigation/createStack';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { usePaySheetFrame } from './usePaySheetFrame';

/** By their routes; the first one opens. */
export type PaySheetPageTable<Routes extends ParamListBase> = {
  [Name in keyof Routes]: { component: ComponentType; options: NativeStackNavigationOptions };
};

const SHEET_THEME = {
  ...NAVIGATION_THEME,
  colors: {
    ...NAVIGATION_THEME.colors,
    background: VANTU_THEME_CONFIG.colors.backgroundSecondary,
  },
};

/** The page's title stays what the screen below the sheet made it. */
const UNTITLED = { enabled: false };

const Stack = createStack<ParamListBase>();

/** The pages of a sheet, which move within it while the screen below stays where it is. */
export function PaySheetPages<Routes extends ParamListBase>(props: {
  pages: PaySheetPageTable<Routes>;
  closeAnalytics?: AnalyticsPair;
}) {
  const { close } = usePaySheetFrame();
  const [header] = useState(() =>
    baseActionSheetNavigationHeaderOptions(close, { analytics: props.closeAnalytics }),
  );
  return (
    <NavigationIndependentTree>
      <NavigationContainer
        theme={SHEET_THEME}
        documentTitle={UNTITLED}
        onStateChange={focusHeading}
      >
        {/* On the first page there is no way back to the screen below. */}
        <HeaderBackContext value={undefined}>
          <Stack.Navigator screenOptions={{ header, orientation: 'portrait' }}>
            {Object.entries(props.pages).map(([name, page]) => (
              <Stack.Screen key={name} name={name} {...page} />
            ))}
          </Stack.Navigator>
        </HeaderBackContext>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
