import type { OnboardingScreens } from '../stack/screens';

export const frontDoorScreens: OnboardingScreens = {};
