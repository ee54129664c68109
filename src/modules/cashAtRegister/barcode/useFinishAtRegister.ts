import { useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { readChanged } from '@/core/api/readChanged';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { toCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashBarcode } from '@/domain/banking/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { noteUse } from '@/domain/transfers/lastUses';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import '../strings';

/** What follows once the cash has changed hands: the customer hears of it, and is done. */
export function useFinishAtRegister(pocket: TransferAccount | undefined, direction: 'to' | 'from') {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const toast = useToast();
  const { show: showCheckmark } = useSuccessModal();
  const isDeposit = direction === 'to';

  const tell = ({ amount = 0 }: CashBarcode) => {
    void noteUse(userId, isDeposit ? 'LAST_CASH_IN' : 'LAST_CASH_OUT');
    const mark = () => setForceRefreshFlagTrue({ dispatch, pocketIdArray: pocket && [pocket.id] });
    void readChanged(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG], { mark });
    toast.show({
      header: templateTs1(isDeposit ? 'cashBarcodeDepositedHeader' : 'cashBarcodeWithdrawnHeader', {
        amount: toCurrencyFormat(amount),
      }),
      subheader: templateTs1(isDeposit ? 'cashBarcodeDepositedText' : 'cashBarcodeWithdrawnText', {
        pocket: getAccountDisplayName(pocket),
      }),
      product: 'Cash',
    });
  };
  return {
    onUsed(barcode: CashBarcode) {
      tell(barcode);
      showCheckmark({ product: 'Cash' });
      leaveScreen(navigation, 'go-to-parent');
    },
    onUsedLater: tell,
  };
}
