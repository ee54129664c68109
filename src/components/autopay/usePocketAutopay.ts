import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  AmountType,
  PaymentSourceType,
  type PocketAutopay,
  ScheduleType,
} from '@/domain/loans/endpoints';
import { useAcceptManyTermsAndConditionsMutation } from '@/domain/onboarding/terms';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import './strings';

type Order = {
  account: TransferAccount;
  agreement: TermsReference;
  /** Dollars; without it, what is due is paid. */
  amount?: number;
};

type Command<Args> = (args: Args) => Promise<{ error?: unknown }>;

type Options = {
  pocket: { pocket_id: string; auto_pay?: object };
  product: ProductName;
  /** Each tells the customer itself if it fails. */
  commands: {
    enable: Command<PocketAutopay>;
    update: Command<PocketAutopay>;
    disable: Command<{ pocket_id: string }>;
  };
  /** What the toast says of it once it is on, or has changed. */
  describe: (order: Order) => string;
  onSaved?: () => void;
  onFailed?: (error: unknown) => void;
};

export type PocketAutopayControl = ReturnType<typeof usePocketAutopay>;

/** Has a pocket paid by itself, changes how, and ends it. */
export function usePocketAutopay({
  pocket,
  product,
  commands,
  onSaved,
  onFailed,
  describe,
}: Options) {
  const { pocket_id, auto_pay } = pocket;
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { showDialog } = useSpeedBumpDialog();
  const runAlone = useOneAtATime();
  const [accept] = useAcceptManyTermsAndConditionsMutation();
  /** What the switch shows while that is being saved. */
  const [wanted, setWanted] = useState<boolean>();
  const isOn = auto_pay !== undefined;
  useLoader({
    isLoading: wanted !== undefined,
    loadingText: { title: templateTs1('autopaySaving') },
  });

  /** `save` gives what to say of it, and nothing where the customer was told of a failure. */
  const change = (isOnThen: boolean, save: () => Promise<string | undefined>) =>
    runAlone(async () => {
      setWanted(isOnThen);
      const header = await save();
      setWanted(undefined);
      if (!header) return;
      toast.show({ header, product });
      if (isOnThen) onSaved?.();
    });

  /** The agreement that was shown, and no other, is accepted first. */
  const payFrom = (order: Order) =>
    change(true, async () => {
      const { account, amount } = order;
      const { name, version } = order.agreement;
      const { data } = await accept([{ name, version }]);
      if (!data?.length) {
        const headerText = templateTs1('autopayRefusedTitle');
        const subheaderText = templateTs1('autopayTermsRefusedText');
        dispatch(showErrorModal({ headerText, subheaderText, product }));
        return undefined;
      }
      const { error } = await (isOn ? commands.update : commands.enable)({
        pocket_id,
        payment_source: paymentSourceTypeOf(account),
        payment_source_id: account.id,
        amount_type:
          amount === undefined
            ? { type: AmountType.MinimumPayment }
            : { type: AmountType.Custom, amount },
        schedule_type: ScheduleType.DueDate,
        tc_version: version,
      });
      if (error) onFailed?.(error);
      return error ? undefined : describe(order);
    });

  const turnOff = () =>
    change(false, async () => {
      const { error } = await commands.disable({ pocket_id });
      return error ? undefined : templateTs1('autopayOffToast');
    });

  return {
    isOn: wanted ?? isOn,
    isSaving: wanted !== undefined,
    payFrom,
    askToTurnOff: () =>
      showDialog({
        icon: 'GenericWarningTriangle',
        header: templateTs1('autopayOffTitle'),
        primaryBody: templateTs1('autopayOffWarning'),
        product,
        primaryButton: {
          text: templateTs1('autopayOffButton'),
          onPress: turnOff,
          analytics: ['AutopayTurnOff'],
        },
        secondaryButton: {
          text: templateTs1('autopayKeepButton'),
          onPress: () => {},
          analytics: ['AutopayKeepOn'],
        },
        testID: 'autopay-off',
      }),
  };
}

export function paymentSourceTypeOf(account: TransferAccount): PaymentSourceType {
  if (account.isLinkedAccount) return PaymentSourceType.LinkedAccount;
  return account.isPocketAccount ? PaymentSourceType.Pocket : PaymentSourceType.WalletDevice;
}
