import type { ComponentType } from 'react';
import type { ScreenOptions } from '@/core/header/navigationHeader';
import type { OnboardingRoutes } from '../routes';
import type { OnboardingHeader } from './onboardingHeaders';

type Entry = {
  /** Each screen takes the props of its own route. */
  // biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen what its route holds
  component: ComponentType<any>;
  header: OnboardingHeader;
  options?: ScreenOptions;
};

/** The screens of one part of onboarding, as the stack takes them in. */
export type OnboardingScreens = Partial<Record<keyof OnboardingRoutes, Entry>>;
