import { StyleSheet } from 'react-native';
import type { IconName } from 'vantu-ui/icons/icons';

export type TabName = 'HomeTab' | 'VantuUpsTab' | 'WalletTab' | 'ProfileTab';

type TabLook = {
  /** Shown while the tab is open, and while it isn't. */
  icons: [active: IconName, inactive: IconName];
  testID: string;
  label: string;
};

/** How the main tabs look in the bar. */
export const TABS: Record<TabName, TabLook> = {
  HomeTab: {
    icons: ['TabBarHomeActive', 'TabBarHomeInactive'],
    testID: 'home-tab',
    label: 'tabBarLabelHome',
  },
  VantuUpsTab: {
    icons: ['TabBarDiscoverActive', 'TabBarDiscoverInactive'],
    testID: 'vantuups-tab',
    label: 'tabBarLabelDiscover',
  },
  WalletTab: {
    icons: ['TabBarWalletActive', 'TabBarWalletInactive'],
    testID: 'wallet-tab',
    label: 'tabBarLabelWallet',
  },
  ProfileTab: {
    icons: ['TabBarProfileActive', 'TabBarProfileInactive'],
    testID: 'profile-tab',
    label: 'tabBarLabelProfile',
  },
};

export const isTabName = (name: string): name is TabName => name in TABS;

/** Of the bar's upper edge. Browsers draw no border that is finer than a whole pixel. */
export const LINE_WIDTH = Math.max(0.5, StyleSheet.hairlineWidth);
