import { useAppSelector } from '@/core/store/hooks';
import { usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import { useExitEcomOnboarding } from '@/domain/onboarding/wallet/useExitEcomOnboarding';
import { selectTamloEcommManageMode } from '@/domain/wallet/tamloSlice';

/** The way back to the partner's page without a card to pay with. */
export function useLeaveCheckout() {
  const isManaging = useAppSelector(selectTamloEcommManageMode) === true;
  const postWebEvent = usePostWebEvent();
  const exit = useExitEcomOnboarding();
  const leave = () => {
    // Whoever looked after their cards gave nothing up.
    postWebEvent(isManaging ? 'exit' : 'CUSTOMER_CANCELLED');
    exit();
  };
  return { isManaging, leave };
}
