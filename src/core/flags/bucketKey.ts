import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';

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
