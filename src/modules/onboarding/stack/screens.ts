import type { ScreenOptions } from '@/core/header/navigationHeader';
import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { OnboardingRoutes } from '../routes';
import type { OnboardingHeader } from './onboardingHeaders';

type Entry = ScreenEntry<OnboardingHeader> & { options?: ScreenOptions };

/** The screens of one part of onboarding, as the stack takes them in. */
export type OnboardingScreens = Partial<Record<keyof OnboardingRoutes, Entry>>;
