import { believedPlatform } from 'vantu-ui/utils/believedPlatform';

export const isWeb = () => believedPlatform === 'web';
