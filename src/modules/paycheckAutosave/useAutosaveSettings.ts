import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { PayAutosaveAmount } from '@/domain/banking/endpoints';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';

/** What is put aside by now, or was before it was paused. */
export function useAutosaveSettings() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectPayAutosavePocket(userId));
  const {
    enabled: isOn = false,
    amount_type = 'PERCENTAGE',
    amount = 0,
  } = pocket?.pay_autosave_settings ?? {};
  const former: PayAutosaveAmount = { amount_type, amount };
  return { isOn, former };
}
