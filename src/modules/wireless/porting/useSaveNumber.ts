import { readNow } from '@/core/api/baseQuery/commands';
import { isReplyLost } from '@/core/api/lostReply';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessPorting, WirelessPortingRequest } from '@/domain/wireless/endpoints';
import { livePortingOf } from '@/domain/wireless/planStage';
import { useCancelPorting } from '@/domain/wireless/subscriptionCommands';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import {
  haldenWirelessApi,
  useCreatePortingMutation,
  useUpdatePortingMutation,
} from '@/domain/wireless/wirelessApi';
import './strings';

/** Notes which number the line shall have, and only then goes on. */
export function useSaveNumber(wirelessId?: string) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { run, isBusy } = useUninterrupted();
  const { porting, error } = useWirelessCheckoutQuote(wirelessId);
  const [createPorting] = useCreatePortingMutation();
  const [updatePorting] = useUpdatePortingMutation();
  const { cancelWirelessPorting } = useCancelPorting();

  /** What is known here may be older than what the customer has chosen last. */
  const save = (
    change: (id: string, before?: WirelessPorting) => Promise<unknown>,
    goOn: () => void,
  ) =>
    run(async () => {
      if (!wirelessId) return;
      try {
        const { getCheckoutQuotes } = haldenWirelessApi.endpoints;
        const now = await readNow(store, getCheckoutQuotes, { wirelessId });
        await change(wirelessId, livePortingOf(now.porting));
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
      }
    });

  return {
    /** The number that comes along so far. */
    porting,
    hasFailed: error !== undefined && !porting,
    isSaving: isBusy,
    keepNumber: (request: WirelessPortingRequest, goOn: () => void) =>
      save((id, before) => {
        const set = before ? updatePorting : createPorting;
        return set({ wirelessId: id, ...request }).unwrap();
      }, goOn),
    /** A number that was chosen before doesn't come along after all. */
    takeNewNumber: (goOn: () => void) =>
      save(async (id, before) => before && cancelWirelessPorting({ wirelessId: id }), goOn),
  };
}
