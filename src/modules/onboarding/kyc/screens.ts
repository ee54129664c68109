import type { OnboardingScreens } from '../stack/screens';

export const kycScreens: OnboardingScreens = {};
