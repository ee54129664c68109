import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessPorting, WirelessPortingRequest } from '@/domain/wireless/endpoints';
import { isPlanBought, livePortingOf } from '@/domain/wireless/planStage';
import { useCancelPorting } from '@/domain/wireless/subscriptionCommands';
import {
  useCreatePortingMutation,
  useGetSubscriptionQuery,
  useUpdatePortingMutation,
} from '@/domain/wireless/wirelessApi';
import './strings';

/** Notes which number the line shall have, and only then goes on. */
export function useSaveNumber(wirelessId?: string) {
  const dispatch = useAppDispatch();
  const { run, isBusy } = useUninterrupted();
  const { currentData: subscription, isError } = useGetSubscriptionQuery(
    wirelessId ? { wirelessId } : skipToken,
  );
  // Before the plan is bought, nothing but the reply says which number comes along.
  const [chosen, setChosen] = useState<WirelessPorting>();
  const porting = isPlanBought(subscription) ? livePortingOf(subscription?.porting) : chosen;
  const [createPorting] = useCreatePortingMutation();
  const [updatePorting] = useUpdatePortingMutation();
  const { cancelWirelessPorting } = useCancelPorting();

  const save = (change: (id: string) => Promise<WirelessPorting | undefined>, goOn: () => void) =>
    run(async () => {
      if (!wirelessId) return;
      try {
        setChosen(await change(wirelessId));
        goOn();
      } catch (error) {
        setChosen(undefined);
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
      }
    });

  /** For a change that is refused where another visit has left things otherwise than they are known here. */
  const ifRefused = (next: () => Promise<unknown> | undefined) => (error: unknown) => {
    if (porting || isNotSent(error) || isReplyLost(error)) throw error;
    return next();
  };

  return {
    /** The number that comes along so far. */
    porting,
    hasFailed: isError && !porting,
    isSaving: isBusy,
    keepNumber: (request: WirelessPortingRequest, goOn: () => void) =>
      save(async (id) => {
        const change = { wirelessId: id, ...request };
        const update = () => updatePorting(change).unwrap();
        await (porting ? update() : createPorting(change).unwrap().catch(ifRefused(update)));
        return { ...request, status: 'draft' };
      }, goOn),
    /** A number that was chosen before, perhaps on another visit, doesn't come along after all. */
    takeNewNumber: (goOn: () => void) =>
      save(async (id) => {
        await cancelWirelessPorting({ wirelessId: id }).catch(ifRefused(() => undefined));
        return undefined;
      }, goOn),
  };
}
