import { Linking } from 'react-native';
import { config } from '@/core/settings/config';
import { isIOS } from '@/platform/os/isIOS';

/** Opens the app's page in the device's app store. */
export const openStoreUpdate = () =>
  void Linking.openURL(
    isIOS() ? config.VANTU_APPLE_APP_STORE_URL : config.VANTU_GOOGLE_PLAY_STORE_URL,
  ).catch(() => {});
