/*
 * Works out the phone's system once after mounting: a native build answers for itself, while a web
 * build has to ask for the name of the system the browser runs on.
 */
import { useEffect, useState } from 'react';
import { getOsName } from '@/platform/device/getOsName';
import { isAndroid, isIOS, isWeb } from '@/platform/os';

export const BaseOS = { IOS: 'IOS', ANDROID: 'ANDROID', OTHER: 'OTHER' } as const;
export type BaseOS = (typeof BaseOS)[keyof typeof BaseOS];

/** Which phone the customer holds, also behind the web build; absent until it's known. */
export function useGetBaseOs(): BaseOS | undefined {
  const [baseOs, setBaseOs] = useState<BaseOS>();
  useEffect(() => {
    // A failed lookup ends as OTHER, so callers aren't left with undefined for good.
    findBaseOs().then(setBaseOs, () => setBaseOs(BaseOS.OTHER));
  }, []);
  return baseOs;
}

async function findBaseOs(): Promise<BaseOS> {
  const osName = isWeb() ? await getOsName() : undefined;
  if (isIOS() || osName === 'iOS') return BaseOS.IOS;
  if (isAndroid() || osName === 'Android') return BaseOS.ANDROID;
  return BaseOS.OTHER;
}
