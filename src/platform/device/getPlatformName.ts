import { believedPlatform } from 'vantu-ui/utils/believedPlatform';

export const getPlatformName = (): string => believedPlatform;
