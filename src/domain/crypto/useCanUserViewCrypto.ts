/*
 * Reads the flag for seeing crypto; callers here accept only true.
 */
import { useBooleanFlag } from '@/core/flags/booleanFlags';

export const useCanUserViewCrypto = () => useBooleanFlag('user-can-view-crypto-v2');
