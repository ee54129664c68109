/*
 * Declares a stack with a single screen, whose options give the shared header its title and
 * right-hand actions. The strings module is imported for its side effect alone.
 */
import { renderL1Header } from '@/core/header/renderL1Header';
import { createStack } from '@/core/navigation/createStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WalletHeaderActions } from './header/WalletHeaderActions';
import { WalletScreen } from './page/WalletScreen';
import type { WalletTabRoutes } from './routes';
import './strings';

/**
 * Created once at module level; a new stack on each render would remount its screen.
 */
const Stack = createStack<WalletTabRoutes>();

/** The wallet's tab. What it leads to opens over the tabs. */
export const WalletTabStack = () => (
  <Stack.Navigator
    initialRouteName="WalletLanding"
    screenOptions={{ header: renderL1Header, orientation: 'portrait' }}
  >
    <Stack.Screen
      name="WalletLanding"
      component={WalletScreen}
      options={{ title: templateTs1('walletScreenTitle'), headerRight: WalletHeaderActions }}
    />
  </Stack.Navigator>
);
