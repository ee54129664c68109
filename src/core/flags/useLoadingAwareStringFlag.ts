import { STRING_FLAGS, type StringFlagKey } from './stringFlags';
import { useLazyGetLDFlag } from './useLazyGetLDFlag';

/** A getter for the moment of a decision, when the flags may have arrived since the last render. */
export const useLoadingAwareStringFlag = (key: StringFlagKey) =>
  useLazyGetLDFlag(key, STRING_FLAGS[key].defaultValue);
