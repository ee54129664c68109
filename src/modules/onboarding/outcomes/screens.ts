import type { OnboardingScreens } from '../stack/screens';

export const outcomeScreens: OnboardingScreens = {};
