import { baseLogger } from '@/core/logger/baseLogger';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { getPlatformName } from '@/platform/device/getPlatformName';
import type { FlagContext } from '@/platform/flags/FlagClient';
import { getBucketKey } from './bucketKey';

const logger = baseLogger.extend('LD FeatureFlags Context');

export type LaunchDarklyUser = {
  userId?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
};

/** Who the flags are asked for: the signed-in customer, or before that the device's bucket. */
export async function getIdentityContext(user?: LaunchDarklyUser): Promise<FlagContext> {
  return (await createLaunchDarklyUserIdentity(user)) ?? (await createBucketIdentity());
}

export async function createLaunchDarklyUserIdentity(
  user?: LaunchDarklyUser,
): Promise<FlagContext | undefined> {
  if (!user?.userId) return undefined;
  return {
    kind: 'user',
    key: user.userId,
    deviceId: await getDeviceId(),
    firstName: user.firstName,
    lastName: user.lastName,
    email: user.email ?? '',
    custom: getCustomIdentityData(),
  };
}

async function createBucketIdentity(): Promise<FlagContext> {
  return {
    key: (await findBucketKey()) ?? 'bucket.default.key',
    deviceId: await getDeviceId(),
    kind: 'preauth-user',
    custom: getCustomIdentityData(),
  };
}

async function findBucketKey(): Promise<string | undefined> {
  try {
    const key = await getBucketKey();
    logger.debug(`Assigned LD key bucket number: ${key}`);
    return key;
  } catch (error) {
    logger.error('Unable to get bucketKey from async storage', { error });
    logger.warn('No bucket key found or generated, using default key');
    return undefined;
  }
}

const getCustomIdentityData = () => ({
  version_number: getAppVersionNumber(),
  platform: getPlatformName(),
});
