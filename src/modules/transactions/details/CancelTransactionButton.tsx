import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { invalidateTags, setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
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
import { isReplyLost } from '@/domain/transfers/execution/lostReplies';
import { useBankingCommandCancelTransactionMutation } from './transactionCommands';
import './strings';

type ReadAgain = () => Promise<{ data?: BankingTransactionDetails }>;

type Props = { transaction: BankingTransactionDetails; refetch: ReadAgain };

export function CancelTransactionButton({ transaction, refetch }: Props) {
  const { showDialog } = useSpeedBumpDialog();
  const kind = toKind(transaction);
  const { cancel, isCanceling } = useCancelTransaction(transaction, refetch);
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

/** Takes a transfer back, and leaves its details once that is certain. */
function useCancelTransaction(transaction: BankingTransactionDetails, refetch: ReadAgain) {
  const { trn_id, sequence_number, pocket_id } = transaction;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const toast = useToast();
  const [sendCancel] = useBankingCommandCancelTransactionMutation();
  const [isCanceling, setIsCanceling] = useState(false);
  const isUnderWay = useRef(false);

  async function tryToCancel() {
    const { error } = await sendCancel({ trn_id, sequence_number });
    if (!error) return 'Canceled';
    // The back end may have done it all the same, now or at an earlier try.
    if ((await refetch()).data?.canceled_date) return 'Canceled';
    return isReplyLost(error) ? 'Unconfirmed' : 'Refused';
  }

  async function cancel() {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsCanceling(true);
    const outcome = await tryToCancel();
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: pocket_id ? [pocket_id] : [] });
    invalidateTags(dispatch, [
      BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
      BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
      BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
    ]);
    if (outcome === 'Canceled') {
      if (navigation.isFocused()) navigation.goBack();
      toast.show({
        header: templateTs1('cancelTransactionDone', toKind(transaction)),
        product: 'Cash',
      });
      return;
    }
    isUnderWay.current = false;
    setIsCanceling(false);
    dispatch(
      showErrorModal({
        headerText: templateTs1(`cancelTransaction${outcome}Header`, toKind(transaction)),
        subheaderText: templateTs1(`cancelTransaction${outcome}Subheader`, toKind(transaction)),
        product: 'Cash',
      }),
    );
  }

  return { cancel, isCanceling };
}

/** The back end must allow it, and it must be a transfer that the customer started. */
export function isTransactionCancelable(transaction?: BankingTransactionDetails): boolean {
  if (!transaction?.is_cancelable) return false;
  const { trn_code, type } = transaction;
  return (
    isACH(trn_code) ||
    isBillPayType(trn_code) ||
    isVantuToVantuExternalSend(trn_code) ||
    isVantuToVantuPendingTransaction(trn_code, type) ||
    isDebitOctPendingTransaction(trn_code, type)
  );
}
