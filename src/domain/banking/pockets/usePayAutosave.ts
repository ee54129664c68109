import type { ToastOptions } from 'vantu-ui/organisms/toast/useToast';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '../bankingPocketsApi';
import {
  useBankingCommandDisablePayAutosavePocketMutation,
  useBankingCommandEnablePayAutosavePocketMutation,
  useBankingCommandSetUpPayAutosaveMutation,
} from '../commands/pocketCommands';
import { type BankingPocket, type PayAutosaveAmount, PocketType } from '../endpoints';
import { useConfirmedChange } from '../useConfirmedChange';

type Settings = NonNullable<BankingPocket['pay_autosave_settings']>;

/** Changes what is put aside from each paycheck. Each change tells whether it was made. */
export function usePayAutosave() {
  const userId = useAppSelector(selectUserId);
  const { change, isBusy } = useConfirmedChange();
  const [enable] = useBankingCommandEnablePayAutosavePocketMutation();
  const [disable] = useBankingCommandDisablePayAutosavePocketMutation();
  const [setUp] = useBankingCommandSetUpPayAutosaveMutation();
  const [awaitPockets] = usePromisifiedPolling({ query: useGetBankingPocketsQuery });

  const awaitSettings = (isDone: (settings: Settings) => boolean) => () =>
    awaitPockets({ userId }, (pockets) => {
      const pocket = pockets.find(({ type }) => type === PocketType.PayAutosave);
      return pocket?.pay_autosave_settings ? isDone(pocket.pay_autosave_settings) : false;
    });

  return {
    isBusy,
    /** Resumes or pauses it. */
    turn: (pocket_id: string, isOn: boolean, toast: ToastOptions) =>
      change({
        send: () => (isOn ? enable : disable)({ pocket_id }),
        awaitRecord: awaitSettings(({ enabled }) => enabled === isOn),
        toast,
      }),
    setUp: ({ amount_type, amount }: PayAutosaveAmount, toast: ToastOptions) =>
      change({
        send: () => setUp({ amount_type, amount }),
        awaitRecord: awaitSettings(
          (settings) =>
            settings.enabled && settings.amount_type === amount_type && settings.amount === amount,
        ),
        toast,
      }),
  };
}
