/*
 * Lists the user's pockets in a menu at a given height on the screen and reports the one that is
 * pressed. The pockets come from the store, without those for borrowing, and the choice itself
 * stays with the parent. The menu is shown for as long as it is mounted, so the parent has to stop
 * rendering it when onDismiss is called.
 */
import { useState } from 'react';
import { renderPocketItem } from '@/components/flyout/accountItems';
import { FlyoutMenu } from '@/components/flyout/FlyoutMenu';
import { FlyoutSection } from '@/components/flyout/FlyoutSection';
import { useAccountMenuMeasures } from '@/components/flyout/useAccountMenuMeasures';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectPocketTransferAccountsWithoutBorrowing } from '@/domain/transfers/accounts/pocketAccountLists';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import '../strings';

interface PocketFlyoutMenuProps {
  /** Points from the top of the screen. */
  top: number;
  /**
   * While this is undefined, no row is given as the selected one.
   */
  chosen?: TransferAccount;
  onChoose: (pocket: TransferAccount) => void;
  onDismiss: () => void;
}

/** Drops from the account that the cash comes from, and lists the pockets that can take its place. */
export function PocketFlyoutMenu({ top, chosen, onChoose, onDismiss }: PocketFlyoutMenuProps) {
  const userId = useAppSelector(selectUserId);
  const pockets = useAppSelector(selectPocketTransferAccountsWithoutBorrowing(userId));
  // Folding the list is remembered only while the menu is mounted, so each new opening starts
  // unfolded.
  const [isExpanded, setIsExpanded] = useState(true);
  const { menu, section } = useAccountMenuMeasures(top, 1);
  const title = templateTs1('cashWithdrawBottomSheetHeader');
  return (
    <FlyoutMenu
      show
      accessibilityLabel={title}
      onDismiss={onDismiss}
      {...menu}
      testID="cash-out-pocket-menu"
    >
      <FlyoutSection
        header={title}
        isExpanded={isExpanded}
        onToggle={() => setIsExpanded(!isExpanded)}
        scrollViewStyle={section}
        testID="cash-out-pockets"
      >
        {pockets.map((pocket) =>
          renderPocketItem({
            transferAccount: pocket,
            direction: 'from',
            selectedAccountId: chosen?.id,
            onAccountSelected: () => {
              // The parent gets the pocket first and the dismissal second, so the choice is
              // already handed over when the parent takes the menu away.
              onChoose(pocket);
              onDismiss();
            },
            testID: `cash-out-${pocket.id}`,
          }),
        )}
      </FlyoutSection>
    </FlyoutMenu>
  );
}
