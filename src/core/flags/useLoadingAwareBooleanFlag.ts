import { BOOLEAN_FLAGS, type BooleanFlagKey } from './booleanFlags';
import { useLazyGetLDFlag } from './useLazyGetLDFlag';

/** A getter for the moment of a decision, when the flags may have arrived since the last render. */
export const useLoadingAwareBooleanFlag = (key: BooleanFlagKey) =>
  useLazyGetLDFlag(key, BOOLEAN_FLAGS[key].defaultValue);
