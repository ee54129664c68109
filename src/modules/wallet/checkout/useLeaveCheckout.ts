import { useAppSelector } from '@/core/store/hooks';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { selectTamloEcommManageMode } from '@/domain/wallet/tamloSlice';

/** The way back to the partner's page without a card to pay with. */
export function useLeaveCheckout() {
  const isManaging = useAppSelector(selectTamloEcommManageMode) === true;
  const leavePartner = useLeavePartner();
  // Whoever looked after their cards gave nothing up.
  return { isManaging, leave: () => leavePartner(isManaging ? 'exit' : 'CUSTOMER_CANCELLED') };
}
