import { selectFeatureUserCanUseTamloWireless } from '@/core/bankingUser/bankingFeatureSelectors';
import { selectIsWirelessUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os/isWeb';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

const OFFER = { plan: '5G', price: '35' };

export function useDisplayWirelessDiscoverMore(): DiscoverMoreDisplay {
  const canUse = useAppSelector(selectFeatureUserCanUseTamloWireless);
  const isWirelessUser = useAppSelector(selectIsWirelessUser);
  return {
    display: canUse && !isWirelessUser && !isWeb(),
    isLoading: false,
    primaryLabel: templateTs1('discoverMoreWireless'),
    secondaryLabel: templateTs1('discoverMoreWirelessSubheader', OFFER),
  };
}
