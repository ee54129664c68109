import type { OnboardingScreens } from '../stack/screens';

export const signUpScreens: OnboardingScreens = {};
