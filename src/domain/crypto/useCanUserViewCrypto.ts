import { useBooleanFlag } from '@/core/flags/useBooleanFlag';

export const useCanUserViewCrypto = () => useBooleanFlag('user-can-view-crypto-v2');
