import { believedPlatform } from 'vantu-ui/utils/believedPlatform';

export const isIOS = () => believedPlatform === 'ios';
