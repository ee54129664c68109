/*
 * Decides in two steps which main tabs a customer gets. A hook gathers restrictions, enrolments
 * and flags into a record of booleans, and a function without hooks turns that record into an
 * ordered list of names.
 */
import {
  selectIsCustomer,
  selectIsWalletOnlyUser,
  selectIsWalletUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectUserCanViewDiscoverTabAsTamloOnly } from '@/core/profile/profileFeatureSelectors';
import { isProd } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { useIsJHookLiteUser } from '@/domain/bankingUser/useIsJHookLiteUser';
import { useIsRestrictedUser } from '@/domain/bankingUser/useIsRestrictedUser';
import { isWeb } from '@/platform/os';
import type { TabName } from './tabs';

/**
 * Derived from the hook, so a permission added there has to be supplied wherever a record is
 * written by hand.
 */
export type TabPermissions = ReturnType<typeof useTabPermissions>;

/** Which of the main tabs the customer may see. */
export function useTabPermissions() {
  const { isJHookLiteUser } = useIsJHookLiteUser();
  const { isRestrictedUser, isProfileRestricted } = useIsRestrictedUser();
  const isWalletUser = useAppSelector(selectIsWalletUser);
  const isWalletOnlyUser = useAppSelector(selectIsWalletOnlyUser);
  const isCustomer = useAppSelector(selectIsCustomer);
  const canViewDiscover = useAppSelector(selectUserCanViewDiscoverTabAsTamloOnly);
  // The flags may arrive after the tabs.
  const isWalletHomeEnabled = useBooleanFlag('wallet-home-tab-enabled');
  // The first four fields don't settle the matter: a restricted wallet user may have showWalletTab
  // true and still get no wallet, as chooseTabs applies the last two on top. Someone who isn't a
  // customer counts as restricted.
  return {
    showHomeTab: !isWalletOnlyUser || isWalletHomeEnabled,
    showWalletTab: isWalletUser && !(isWeb() && isProd()),
    showVantuUpsTab: !isJHookLiteUser && (!isWalletOnlyUser || canViewDiscover === true),
    showProfileTab: true,
    showRestrictedTabs: isRestrictedUser || !isCustomer,
    showNoTabs: isProfileRestricted,
  };
}

/** A restricted profile leaves its owner the tab with support; other restrictions also the balance. */
export function chooseTabs(permissions: TabPermissions): TabName[] {
  const {
    showHomeTab,
    showVantuUpsTab,
    showWalletTab,
    showProfileTab,
    showRestrictedTabs,
    showNoTabs,
  } = permissions;
  const mayDoAll = !showNoTabs && !showRestrictedTabs;
  // The order matters to callers that take the first match, such as home before wallet. ProfileTab
  // ignores both restrictions, so with showNoTabs it is the only one that can remain.
  const tabs: [TabName, boolean][] = [
    ['HomeTab', showHomeTab && !showNoTabs],
    ['VantuUpsTab', showVantuUpsTab && mayDoAll],
    ['WalletTab', showWalletTab && mayDoAll],
    ['ProfileTab', showProfileTab],
  ];
  return tabs.filter(([, isShown]) => isShown).map(([name]) => name);
}
