import { screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { InvestOrderManagerProvider } from './InvestOrderManager';
import { InvestSettingsScreen } from './landing/InvestSettingsScreen';
import type { InvestRoutes } from './routes';
import './landing/strings';

/** Whoever builds a screen takes its name off this list. */
type ScreensToCome = Exclude<keyof InvestRoutes, 'Settings'>;

/** Shares and funds: what they cost, what the customer has of them, and how they are bought and sold. */
export const InvestStack = makeStack<Omit<InvestRoutes, ScreensToCome>>(
  {
    Settings: {
      screen: InvestSettingsScreen,
      options: { title: templateTs1('investSettings') },
    },
  },
  {
    screenOptions: screenOptions({}),
    // One for all screens: whoever comes back from adding a card finds the same order.
    layout: InvestOrderManagerProvider,
  },
);
