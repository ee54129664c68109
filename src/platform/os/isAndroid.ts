import { believedPlatform } from 'vantu-ui/utils/believedPlatform';

export const isAndroid = () => believedPlatform === 'android';
