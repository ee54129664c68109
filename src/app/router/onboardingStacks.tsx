import { makeOnboardingStack } from '@/modules/onboarding/OnboardingStack';

/** Comes with the stack, so that there is a way out without the network too. */
export { ExitSpeedbumpModal } from '@/components/onboarding/ExitSpeedbumpModal';

/** Signing up, with every product that has steps of its own. */
export const OnboardingStack = makeOnboardingStack({});
