import { NUMERIC_FLAGS, type NumericFlagKey } from './numericFlags';
import { useLDFlag } from './useLDFlag';

export const useNumericFlag = (key: NumericFlagKey) =>
  useLDFlag(key, NUMERIC_FLAGS[key].defaultValue);
