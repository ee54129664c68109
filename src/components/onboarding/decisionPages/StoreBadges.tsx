import { AppStoreBadge } from 'vantu-ui/molecules/badges';
import { BaseOS, useGetBaseOs } from '@/core/device/useGetBaseOs';
import { config } from '@/core/settings/config';

/** Where customers who applied in a browser get the app: the store of their phone, or both. */
export function StoreBadges({ testID }: { testID: string }) {
  const baseOs = useGetBaseOs();
  return (
    <AppStoreBadge
      showIos={baseOs !== BaseOS.ANDROID}
      showAndroid={baseOs !== BaseOS.IOS}
      appleStoreLink={config.VANTU_APPLE_APP_STORE_URL}
      googleStoreLink={config.VANTU_GOOGLE_PLAY_STORE_URL}
      testID={testID}
    />
  );
}
