/*
 * Sets up the navigation stack of the Discover tab, which holds a single screen. The header is
 * drawn by renderL1Header, and its right side takes PointsHeaderActions from the wallet tab.
 */
import { renderL1Header } from '@/core/header/renderL1Header';
import { createStack } from '@/core/navigation/createStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PointsHeaderActions } from '@/tabs/wallet/header/PointsHeaderActions';
import type { DiscoverRoutes } from './routes';
import { VantuUpsScreen } from './VantuUpsScreen';
import './strings';

/**
 * Created once at module level, since a navigator made during a render would be a new component
 * type and lose its state.
 */
const Stack = createStack<DiscoverRoutes>();

/** The Discover tab. What it leads to opens over the tabs. */
export const VantuUpsStack = () => (
  <Stack.Navigator
    initialRouteName="Discover"
    screenOptions={{ header: renderL1Header, orientation: 'portrait' }}
  >
    <Stack.Screen
      name="Discover"
      component={VantuUpsScreen}
      options={{ title: templateTs1('discoverScreenTitle'), headerRight: PointsHeaderActions }}
    />
  </Stack.Navigator>
);
