import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import {
  selectHasEnrollments,
  selectIsWalletOnlyUser,
  selectIsWalletUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useLoadingAwareBooleanFlag } from '@/core/flags/useLoadingAwareBooleanFlag';
import { useIsRestrictedUser } from '@/core/layout/useIsRestrictedUser';
import { selectUserCanViewDiscoverTabAsTamloOnly } from '@/core/profile/profileFeatureSelectors';
import { isProd } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { isWeb } from '@/platform/os/isWeb';

export type TabPermissions = ReturnType<typeof useTabPermissions>;

/** Which of the main tabs the customer may see. */
export function useTabPermissions() {
  const { isJHookLiteUser } = useIsJHookLiteUser();
  const { isRestrictedUser, isProfileRestricted } = useIsRestrictedUser();
  const isWalletUser = useAppSelector(selectIsWalletUser);
  const isWalletOnlyUser = useAppSelector(selectIsWalletOnlyUser);
  const hasEnrollments = useAppSelector(selectHasEnrollments);
  const canViewDiscover = useAppSelector(selectUserCanViewDiscoverTabAsTamloOnly);
  const getIsWalletHomeEnabled = useLoadingAwareBooleanFlag('wallet-home-tab-enabled');
  return {
    showHomeTab: !isWalletOnlyUser || getIsWalletHomeEnabled(),
    showWalletTab: isWalletUser && !(isWeb() && isProd()),
    showVantuUpsTab: !isJHookLiteUser && (!isWalletOnlyUser || canViewDiscover === true),
    showProfileTab: true,
    showRestrictedTabs: isRestrictedUser || !hasEnrollments,
    showNoTabs: isProfileRestricted,
  };
}
