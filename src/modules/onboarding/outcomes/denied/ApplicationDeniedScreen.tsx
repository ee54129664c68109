import { usePresentationFromConfig } from '@/components/onboarding/decisionPages/presentation';
import { useApplicationDeniedPresentationConfig } from './useApplicationDeniedPresentationConfig';

export function ApplicationDeniedScreen() {
  return usePresentationFromConfig(useApplicationDeniedPresentationConfig());
}
