import { STRING_FLAGS, type StringFlagKey } from './stringFlags';
import { useLDFlag } from './useLDFlag';

export const useStringFlag = (key: StringFlagKey, options?: { skip?: boolean }) =>
  useLDFlag(key, STRING_FLAGS[key].defaultValue, options);
