import { BOOLEAN_FLAGS, type BooleanFlagKey } from './booleanFlags';
import { useLDFlag } from './useLDFlag';

export const useBooleanFlag = (key: BooleanFlagKey, options?: { skip?: boolean }) =>
  useLDFlag(key, BOOLEAN_FLAGS[key].defaultValue, options);
