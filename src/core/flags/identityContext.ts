import { baseLogger } from '@/core/logger/baseLogger';
import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getDeviceId } from '@/platform/device/getDeviceId';
import type { FlagContext } from '@/platform/flags/FlagClient';
import { getPlatformName } from '@/platform/os';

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

const BUCKET_STORAGE_KEY = 'LD_BUCKET_NUMBER';

/** The group of devices in which this one sees flags before sign-in; a device never changes groups. */
export async function getBucketKey(): Promise<string> {
  return (await getItemFromAsyncStorage(BUCKET_STORAGE_KEY)) || generateAndSaveBucketNumber();
}

export async function generateAndSaveBucketNumber(): Promise<string> {
  const key = `bucket.${getRandomBucketPlusTen()}`;
  await setItemInAsyncStorage(BUCKET_STORAGE_KEY, key, { throwError: true });
  return key;
}

/** Bucket 10 holds one device in a hundred, for careful releases; 0 to 9 share the rest. */
export function getRandomBucketPlusTen(): number {
  const draw = Math.random();
  return draw < 0.01 ? 10 : Math.floor(draw * 10);
}
