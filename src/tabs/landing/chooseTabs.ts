import type { TabName } from './tabs';
import type { TabPermissions } from './useTabPermissions';

/** A restricted profile leaves its owner the tab with support; other restrictions also the balance. */
export function chooseTabs(permissions: TabPermissions): TabName[] {
  const { showHomeTab, showVantuUpsTab, showWalletTab, showProfileTab } = permissions;
  const { showRestrictedTabs, showNoTabs } = permissions;
  const mayDoAll = !showNoTabs && !showRestrictedTabs;
  const tabs: [TabName, boolean][] = [
    ['HomeTab', showHomeTab && !showNoTabs],
    ['VantuUpsTab', showVantuUpsTab && mayDoAll],
    ['WalletTab', showWalletTab && mayDoAll],
    ['ProfileTab', showProfileTab],
  ];
  return tabs.filter(([, isShown]) => isShown).map(([name]) => name);
}
