/** Other products' steps run the same way. */
export { useStepTask } from '@/domain/onboarding/useStepTask';
