import type { OnboardingScreens } from '../stack/screens';

export const activateCardScreens: OnboardingScreens = {};
