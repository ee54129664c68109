/*
 * Decides whether the offer is made, and in which form, from a feature flag and a time of pressing
 * kept in device storage.
 */
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useCreditCardSwitcherFeatureEnabled } from '@/domain/creditCard/useCreditCardSwitcherFeatureEnabled';

/** The offer to have subscriptions charge this card: a task until it was followed once, a row from then on. */
export function useSwitchPaymentsToCard() {
  const isEnabled = useCreditCardSwitcherFeatureEnabled();
  // The user id in the key keeps one customer's press from changing the offer for another on the
  // same device.
  const key = `${useAppSelector(selectUserId)}:PAYMENT_SWITCH_CREDIT_CARD_PRESSED`;
  const { data: pressedAt, isLoading } = useGetFromAsyncStorageQuery(key);
  const open = useOpenRoute('CardSwitcher', {
    screen: 'CardSwitcherInterstitial',
    params: { isCardActivationFlow: false, entryPoint: 'credit_card' },
  });
  // Until storage is read, displayType is 'task' for want of a value. Withholding openSwitcher
  // meanwhile keeps the task from flashing up for someone who already followed it.
  return {
    displayType: pressedAt ? ('button' as const) : ('task' as const),
    openSwitcher: isEnabled && !isLoading ? open : undefined,
    markAsSeen: () => void setItemInAsyncStorage(key, String(Date.now())),
  };
}
