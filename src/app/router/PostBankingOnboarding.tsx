import { PostBankingOnboardingStack } from '@/modules/onboardBanking/postBanking/PostBankingOnboardingStack';
import { useOnboardingClearWebSessionOnUnload } from '@/modules/onboarding/stack/useOnboardingClearWebSessionOnUnload';
import { MoveMoneyStack } from './MoveMoneyStack';

export function PostBankingOnboarding() {
  useOnboardingClearWebSessionOnUnload();
  return <PostBankingOnboardingStack MoveMoney={MoveMoneyStack} />;
}
