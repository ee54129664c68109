import type { Ref } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PocketSheet } from '@/components/pockets/PocketSheet';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectPocketTransferAccountsWithoutBorrowing,
  selectPocketTransferCheckingAndSavingAccounts,
} from '@/domain/transfers/accounts/pocketAccountLists';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import './strings';

interface Props {
  /** Cash goes "to" the pocket, or comes "from" it. */
  direction: 'to' | 'from';
  selectedAccount?: TransferAccount;
  setSelectedAccount: (account: TransferAccount) => void;
  actionSheetRef: Ref<SheetHandle>;
  closeBottomSheet: () => void;
}

/** Which pocket the cash goes into, or comes from. */
export function SourceSelectorSheet(props: Props) {
  const { direction, selectedAccount, setSelectedAccount, actionSheetRef, closeBottomSheet } =
    props;
  const isDeposit = direction === 'to';
  const selectPockets = isDeposit
    ? selectPocketTransferCheckingAndSavingAccounts
    : selectPocketTransferAccountsWithoutBorrowing;
  return (
    <PocketSheet
      pockets={useAppSelector(selectPockets(useAppSelector(selectUserId)))}
      chosen={selectedAccount}
      onChoose={setSelectedAccount}
      actionSheetRef={actionSheetRef}
      closeSheet={closeBottomSheet}
      title={templateTs1(
        isDeposit ? 'cashDepositBottomSheetHeader' : 'cashWithdrawBottomSheetHeader',
      )}
      analytics={[isDeposit ? 'CashDepositPockets' : 'CashWithdrawPockets']}
      rowAnalyticsName={isDeposit ? 'CashDeposit' : 'CashWithdraw'}
      testID="cash-pocket-sheet"
    />
  );
}
