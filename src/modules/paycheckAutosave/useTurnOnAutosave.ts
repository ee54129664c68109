import { useState } from 'react';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { useBankingCommandSetUpPayAutosaveMutation } from '@/domain/banking/commands/pocketCommands';
import type { PayAutosaveAmount } from '@/domain/banking/endpoints';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';
import { useAutosaveSettings } from './useAutosaveSettings';
import { usePaycheckAutosaveNavigation } from './usePaycheckAutosaveNavigation';

/** Turns autosave on, and leaves once the bank has it so. A failure is told, and can be tried again. */
export function useTurnOnAutosave(amount: PayAutosaveAmount) {
  const navigation = usePaycheckAutosaveNavigation();
  const [setUp] = useBankingCommandSetUpPayAutosaveMutation();
  const { change, isBusy } = useConfirmedChange();
  const { isOn: isOnNow } = useAutosaveSettings();
  // It stays one while the new amount is confirmed.
  const [isChange] = useState(isOnNow);
  const finishTask = useChecklistOptimisticCacheUpdate();
  useLoader({ isLoading: isBusy, variant: 'transparent' });

  async function turnOn() {
    const isOn = await change(() => setUp(amount), {
      header: templateTs1(isChange ? 'paycheckAutosaveChangedToast' : 'paycheckAutosaveOnToast'),
      product: 'Cash',
      delay: ONE_SEC_IN_MS,
    });
    if (!isOn) return;
    finishTask('enable-pay-autosave');
    leaveScreen(navigation, 'go-to-parent');
  }

  return { turnOn, isBusy, isChange };
}
