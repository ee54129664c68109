import { useState } from 'react';
import { isReplyLost } from '@/core/api/lostReply';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessPortingRequest } from '@/domain/wireless/endpoints';
import { useCancelPorting } from '@/domain/wireless/subscriptionCommands';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import { useCreatePortingMutation, useUpdatePortingMutation } from '@/domain/wireless/wirelessApi';
import './strings';

/** Notes which number the line shall have, and only then goes on. */
export function useSaveNumber(wirelessId?: string) {
  const dispatch = useAppDispatch();
  const runAlone = useOneAtATime();
  const [isSaving, setIsSaving] = useState(false);
  const { porting, isLoading } = useWirelessCheckoutQuote(wirelessId);
  const [createPorting] = useCreatePortingMutation();
  const [updatePorting] = useUpdatePortingMutation();
  const { cancelWirelessPorting } = useCancelPorting();

  const save = (change: (id: string) => Promise<unknown>, goOn: () => void) =>
    runAlone(async () => {
      if (!wirelessId) return;
      setIsSaving(true);
      try {
        await change(wirelessId);
        goOn();
      } catch (error) {
        dispatch(
          showErrorModal({
            headerText: isReplyLost(error)
              ? templateTs1('wirelessNumberUnknownHeader')
              : templateTs1('wirelessNumberErrorHeader'),
            subheaderText: templateTs1('wirelessNumberErrorBody'),
            product: 'Wireless',
            icon: 'GenericWarningTriangle',
          }),
        );
      } finally {
        setIsSaving(false);
      }
    });

  return {
    /** The number that comes along so far. */
    porting,
    isReady: wirelessId !== undefined && !isLoading,
    isSaving,
    keepNumber: (request: WirelessPortingRequest, goOn: () => void) =>
      save((id) => {
        const set = porting ? updatePorting : createPorting;
        return set({ wirelessId: id, ...request }).unwrap();
      }, goOn),
    /** A number that was chosen before doesn't come along after all. */
    takeNewNumber: (goOn: () => void) =>
      save(async (id) => porting && cancelWirelessPorting({ wirelessId: id }), goOn),
  };
}
