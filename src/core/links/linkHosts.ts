import { config } from '@/core/settings/config';

/** The hosts whose links open in the app. */
export const LINK_HOSTS = [
  config.LINK_HOST_LEGACY_DROVANA,
  config.LINK_HOST_LEGACY_VANTU,
  config.LINK_HOST,
];
