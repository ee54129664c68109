import { lazyScreen } from '@/core/navigation/lazyScreen';
import { PosLoanOnboardingStack } from '@/modules/onboardPosLoan/PosLoanOnboardingStack';

const SupportChat = lazyScreen(
  () => import('@/modules/supportChat/signedOut/PosLoanOnboardingSupportChatAuthScreen'),
  'PosLoanOnboardingSupportChatAuthScreen',
);

export const PosLoanOnboarding = () => <PosLoanOnboardingStack SupportChat={SupportChat} />;
