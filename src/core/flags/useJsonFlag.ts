import { JSON_FLAGS, type JsonFlagKey } from './jsonFlags';
import { useLDFlag } from './useLDFlag';

export const useJsonFlag = <Key extends JsonFlagKey>(key: Key) =>
  useLDFlag(key, JSON_FLAGS[key].defaultValue);
