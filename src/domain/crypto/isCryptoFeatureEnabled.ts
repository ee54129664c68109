import { config } from '@/core/settings/config';

export const isCryptoFeatureEnabled = (): boolean => config.CRYPTO_ENABLED === 'true';
