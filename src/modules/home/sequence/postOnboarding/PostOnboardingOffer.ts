import { useShowPostOnboardingCrossSell } from './useShowPostOnboardingCrossSell';

export function PostOnboardingOffer() {
  useShowPostOnboardingCrossSell({ screen: 'Balance', isReady: true });
  return null;
}
