import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { dollarsToPennies } from '@/core/format/currency';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { toTransactionAmount } from '@/domain/transactions/transactionFormats';
import {
  isACH,
  isBillPayType,
  isDebitOctPendingTransaction,
  isVantuToVantuExternalSend,
  isVantuToVantuPendingTransaction,
} from '@/domain/transactions/transactionKinds';
import { forgetCanceled } from '@/domain/transfers/execution/doubts';
import type { Trail } from '@/domain/transfers/execution/paymentKinds';
import { useCancelTransactionMutation } from './transactionCommands';
import { useTransactionPocket } from './useTransactionPocket';
import './strings';

export function CancelTransactionButton({
  transaction,
}: {
  transaction: BankingTransactionDetails;
}) {
  const { showDialog } = useSpeedBumpDialog();
  const kind = toKind(transaction);
  const { cancel, isCanceling } = useCancelTransaction(transaction);
  const ask = () =>
    showDialog({
      header: templateTs1('cancelTransactionTitle', kind),
      primaryBody: templateTs1('cancelTransactionBody', {
        ...kind,
        amount: toTransactionAmount(transaction.amount, true),
      }),
      product: 'Cash',
      primaryButton: {
        text: templateTs1('cancelTransactionButton', kind),
        analytics: ['CancelTransactionConfirm'],
        onPress: cancel,
      },
      secondaryButton: {
        text: templateTs1('cancelTransactionKeep'),
        analytics: ['CancelTransactionKeep'],
        onPress: () => {},
      },
    });
  return (
    <Box marginBottom="l">
      <Button
        variant="secondary"
        color="productCash"
        loading={isCanceling}
        onPress={ask}
        analytics={['CancelTransaction']}
        testID="cancel-transaction"
      >
        {templateTs1('cancelTransactionButton', kind)}
      </Button>
    </Box>
  );
}

/** What the texts call it. */
function toKind({ trn_code }: BankingTransactionDetails) {
  const name = templateTs1(
    isBillPayType(trn_code) ? 'cancelTransactionPayment' : 'cancelTransactionTransfer',
  );
  return { name, kind: name.toLowerCase() };
}

/** Takes a transfer back, and leaves its details. */
function useCancelTransaction(transaction: BankingTransactionDetails) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const toast = useToast();
  const userId = useAppSelector(selectUserId);
  const { pocketId } = useTransactionPocket(transaction);
  const [send, { isLoading, isSuccess }] = useCancelTransactionMutation();
  const isUnderWay = useRef(false);
  const kind = toKind(transaction);

  async function cancel() {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    const { error } = await send(transaction);
    if (!error) {
      // Made again, it is a new one.
      await forgetCanceled(userId, isPaymentOf(transaction, pocketId));
      if (navigation.isFocused()) navigation.goBack();
      toast.show({ header: templateTs1('cancelTransactionDone', kind), product: 'Cash' });
      return;
    }
    isUnderWay.current = false;
    const refusal = {
      headerText: templateTs1('cancelTransactionRefusedHeader', kind),
      subheaderText: templateTs1('cancelTransactionRefusedSubheader', kind),
    };
    const texts = explainFailure(error, templateTs1('cancelTransactionThing'), refusal);
    dispatch(showErrorModal({ ...texts, product: 'Cash' }));
  }

  return { cancel, isCanceling: isLoading || isSuccess };
}

type PaymentType = Trail['type'];

/** The transfers that customers start themselves, and as what they noted them on this device. */
const CANCELABLE: [(transaction: BankingTransactionDetails) => boolean, PaymentType[]][] = [
  [({ trn_code }) => isACH(trn_code), ['pocket-to-external', 'external-to-pocket']],
  [({ trn_code }) => isBillPayType(trn_code), ['bill-payment', 'mailed-check']],
  [
    ({ trn_code, type }) =>
      isVantuToVantuExternalSend(trn_code) || isVantuToVantuPendingTransaction(trn_code, type),
    ['pocket-to-person'],
  ],
  [({ trn_code, type }) => isDebitOctPendingTransaction(trn_code, type), ['pocket-to-debit-card']],
];

const notedAs = (transaction: BankingTransactionDetails) =>
  CANCELABLE.find(([isOfKind]) => isOfKind(transaction))?.[1];

/** The back end must allow it, and it must be a transfer that the customer started. */
export const isTransactionCancelable = (transaction?: BankingTransactionDetails): boolean =>
  Boolean(transaction?.is_cancelable && notedAs(transaction));

/** Whether a payment that was noted on this device is the one that became the transaction. */
export const isPaymentOf =
  (transaction: BankingTransactionDetails, pocketId?: string) =>
  (trail: Trail, before?: string[]) =>
    !before?.includes(transaction.trn_id) &&
    notedAs(transaction)?.includes(trail.type) === true &&
    'isMoneyOut' in trail &&
    trail.pocketId === pocketId &&
    trail.isMoneyOut === transaction.is_debit &&
    trail.cents === dollarsToPennies(Math.abs(transaction.amount));
