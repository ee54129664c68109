import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  AmountType,
  type LoanPocket,
  PaymentSourceType,
  ScheduleType,
} from '@/domain/loans/endpoints';
import {
  useBankingCommandDisablePocketAutopayMutation,
  useBankingCommandEnablePocketAutopayMutation,
  useBankingCommandUpdatePocketAutopayMutation,
} from '@/domain/loans/loanAutopayCommands';
import { useAcceptManyTermsAndConditionsMutation } from '@/domain/onboarding/terms';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { AutopayAgreement } from './useAutopayAgreement';
import './strings';

type Saved = { account: TransferAccount; agreement: AutopayAgreement };

/** Turns a loan's autopay on, changes what pays it and turns it off. */
export function useLoanAutopay(loan: LoanPocket) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { showDialog } = useSpeedBumpDialog();
  const runAlone = useOneAtATime();
  const [accept] = useAcceptManyTermsAndConditionsMutation();
  const [enable] = useBankingCommandEnablePocketAutopayMutation();
  const [update] = useBankingCommandUpdatePocketAutopayMutation();
  const [disable] = useBankingCommandDisablePocketAutopayMutation();
  /** What the switch shows while that is being saved. */
  const [wanted, setWanted] = useState<boolean>();
  const isOn = loan.auto_pay !== undefined;
  useLoader({
    isLoading: wanted !== undefined,
    loadingText: { title: templateTs1('loanAutopaySaving') },
  });

  /** `save` gives what to say of it, and nothing where the customer was told of a failure. */
  const change = (isOnThen: boolean, save: () => Promise<string | undefined>) =>
    runAlone(async () => {
      setWanted(isOnThen);
      const header = await save();
      setWanted(undefined);
      if (!header) return;
      toast.show({ header, product: 'Loans' });
      if (isOnThen && navigation.isFocused()) navigation.goBack();
    });

  /** The agreement that was shown, and no other, is accepted first. */
  const payFrom = ({ account, agreement: { name, version } }: Saved) =>
    change(true, async () => {
      const { data } = await accept([{ name, version }]);
      if (!data?.length) {
        const headerText = templateTs1('loanAutopayRefusedTitle');
        const subheaderText = templateTs1('loanAutopayTermsRefusedText');
        dispatch(showErrorModal({ headerText, subheaderText, product: 'Loans' }));
        return undefined;
      }
      const { error } = await (isOn ? update : enable)({
        pocket_id: loan.pocket_id,
        payment_source: sourceTypeOf(account),
        payment_source_id: account.id,
        amount_type: { type: AmountType.MinimumPayment },
        schedule_type: ScheduleType.DueDate,
        tc_version: version,
      });
      if (error) return undefined;
      return isOn ? templateTs1('autoPayUpdatedToast') : turnedOnText(loan);
    });

  const turnOff = () =>
    change(false, async () => {
      const { error } = await disable({ pocket_id: loan.pocket_id });
      return error ? undefined : templateTs1('loanAutopayOffToast');
    });

  return {
    isOn: wanted ?? isOn,
    isSaving: wanted !== undefined,
    payFrom,
    askToTurnOff: () =>
      showDialog({
        icon: 'GenericWarningTriangle',
        header: templateTs1('loanAutopayOffTitle'),
        primaryBody: templateTs1('loanAutopayOffText'),
        product: 'Loans',
        primaryButton: {
          text: templateTs1('loanAutopayOffButton'),
          onPress: turnOff,
          analytics: ['LoanAutopayTurnOff'],
        },
        secondaryButton: {
          text: templateTs1('loanAutopayKeepButton'),
          onPress: () => {},
          analytics: ['LoanAutopayKeepOn'],
        },
        testID: 'loan-autopay-off',
      }),
  };
}

function sourceTypeOf({ isLinkedAccount, isPocketAccount }: TransferAccount): PaymentSourceType {
  if (isLinkedAccount) return PaymentSourceType.LinkedAccount;
  return isPocketAccount ? PaymentSourceType.Pocket : PaymentSourceType.WalletDevice;
}

function turnedOnText({ loan_payment_summary: summary }: LoanPocket): string {
  const next = summary?.next_due_date;
  if (!next) return templateTs1('posLoanAutoPayOnWithoutDateToast');
  const date = toDateFormatInLocalTimezone(next, 'lt_month_sn_day_lex');
  return templateTs1('posLoanAutoPayOnWithDateToast', { date });
}
