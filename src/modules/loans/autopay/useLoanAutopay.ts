import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { isFinalRefusal } from '@/core/api/isFinalRefusal';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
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
import { useLoans } from '../useLoans';
import type { AutopayAgreement } from './useAutopayAgreement';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Loan autopay', teamTag: 'LOANS' });

class TermsNotAcceptedError extends Error {}

type Saved = { account: TransferAccount; agreement: AutopayAgreement };

/** Turns a loan's autopay on, changes what pays it and turns it off, and tells how that ended. */
export function useLoanAutopay(loan: LoanPocket) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { showDialog } = useSpeedBumpDialog();
  const runAlone = useOneAtATime();
  const { refetch } = useLoans();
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

  const change = (isOnThen: boolean, save: () => Promise<string>) =>
    runAlone(async () => {
      setWanted(isOnThen);
      try {
        const header = await save();
        toast.show({ header, product: 'Loans' });
        if (isOnThen && navigation.isFocused()) navigation.goBack();
      } catch (error) {
        logger.error('Unable to change the autopay of a loan', { error });
        dispatch(showErrorModal({ ...explain(error), product: 'Loans' }));
        // Where only the reply was lost, the loan tells.
        void refetch();
      } finally {
        setWanted(undefined);
      }
    });

  /** The agreement that was shown, and no other, is accepted first. */
  const payFrom = ({ account, agreement: { name, version } }: Saved) =>
    change(true, async () => {
      const { data } = await accept([{ name, version }]);
      if (!data?.length) throw new TermsNotAcceptedError();
      await (isOn ? update : enable)({
        pocket_id: loan.pocket_id,
        payment_source: sourceTypeOf(account),
        payment_source_id: account.id,
        amount_type: { type: AmountType.MinimumPayment },
        schedule_type: ScheduleType.DueDate,
        tc_version: version,
      }).unwrap();
      return isOn ? templateTs1('autoPayUpdatedToast') : turnedOnText(loan);
    });

  const turnOff = () =>
    change(false, async () => {
      await disable({ pocket_id: loan.pocket_id }).unwrap();
      // The screen stays, and its switch must not jump back.
      await refetch();
      return templateTs1('loanAutopayOffToast');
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

function explain(error: unknown) {
  if (error instanceof TermsNotAcceptedError) {
    return {
      headerText: templateTs1('loanAutopayRefusedTitle'),
      subheaderText: templateTs1('loanAutopayTermsRefusedText'),
    };
  }
  return isFinalRefusal(error)
    ? {
        headerText: templateTs1('loanAutopayRefusedTitle'),
        subheaderText: templateTs1('loanAutopayRefusedText'),
      }
    : {
        headerText: templateTs1('loanAutopayUnsureTitle'),
        subheaderText: templateTs1('loanAutopayUnsureText'),
      };
}
