import { usePresentationFromConfig } from '@/components/onboarding/decisionPages/presentation';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { useApplicationDeniedPresentationConfig } from './useApplicationDeniedPresentationConfig';

export function ApplicationDeniedScreen() {
  useDisableBackNavigation();
  return usePresentationFromConfig(useApplicationDeniedPresentationConfig());
}
