import { useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { dollarsToPennies, toCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { ApplicationAddress } from '@/core/profile/types';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearMailACheck } from '@/domain/banking/bankingSlice';
import { mailedCheckCommands } from '@/domain/banking/commands/mailedCheckCommands';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import '../strings';

type Check = {
  /** Dollars. */
  amount: number;
  pocketId: string;
  name: string;
  address: ApplicationAddress;
  memo?: string;
};

const logger = new EnhancedLogger({ namespace: 'Mail a Check', teamTag: 'MONEY' });

/** Has the check mailed, and leaves the flow once it is on its way. */
export function useMailCheck() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const toast = useToast();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: {
      name: 'checkName',
      refusals: {
        INSUFFICIENT_FUNDS: 'mailACheckNoFundsText',
        INVALID_ADDRESS: 'mailACheckInvalidAddressText',
      },
    },
    logger,
    failure: 'Unable to mail a check',
    leave() {
      leaveScreen(navigation, 'go-to-parent');
      dispatch(clearMailACheck());
    },
  });

  const mail = (check: Check) =>
    pay(toPayment(dispatch, check), () =>
      toast.show({
        header: templateTs1('mailACheckSentHeader'),
        subheader: templateTs1('mailACheckSentText', {
          amount: toCurrencyFormat(check.amount),
          name: check.name,
        }),
        product: 'Cash',
      }),
    );
  return { mail, isBusy, isSent: isMade };
}

function toPayment(dispatch: AppDispatch, check: Check): Payment {
  const { amount, pocketId, name, address, memo } = check;
  const cents = dollarsToPennies(amount);
  const order = {
    amount,
    pocket_id: pocketId,
    recipient_name: name,
    recipient_address: address,
    memo,
  };
  const command = mailedCheckCommands.endpoints.bankingCommandMailACheck;
  // However it is written, it goes to the same person at the same place. Another memo makes no second check.
  const to = [name, address.address1, address.postal_code].map((text) =>
    text.trim().replace(/\s+/g, ' ').toLowerCase(),
  );
  return {
    name: JSON.stringify(['check', pocketId, ...to, cents]),
    amount,
    payee: name,
    trail: { type: 'mailed-check', pocketId, isMoneyOut: true, cents },
    check: 'as often as asked',
    send: (idempotency_key) =>
      dispatch(command.initiate({ ...order, idempotency_key }, { track: false })).unwrap(),
  };
}
