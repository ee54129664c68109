/*
 * Wraps the menu in an action sheet and loads the menu's code through lazyScreen. The owner holds
 * the ref and opens the sheet with it, while the menu gets a closeMenu that closes the sheet
 * through the same ref.
 */
import type { RefObject } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useFetchInPauses } from '@/core/navigation/useFetchInPauses';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useIsBalanceAwaited } from '@/domain/home/useIsBalanceAwaited';
import '../strings';

/**
 * The string has to match the named export of that module.
 */
const CashControlMenu = lazyScreen(() => import('./CashControlMenu'), 'CashControlMenu');

type CashControlMenuSheetV2Props = {
  testID: string;
  actionSheetRef: RefObject<SheetHandle | null>;
  onDismiss: () => void;
};

export function CashControlMenuSheetV2(props: CashControlMenuSheetV2Props) {
  const { testID, actionSheetRef, onDismiss } = props;
  useFetchInPauses(useIsBalanceAwaited(), [CashControlMenu]);
  // With no sheet attached to the ref, closeMenu does nothing. It does not call onDismiss itself,
  // which is handed to the sheet.
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      onDismiss={onDismiss}
      headerText={templateTs1('cashControlSheetHeader')}
      analytics={['CashControlMenuSheet']}
      testID={testID}
    >
      <CashControlMenu testID={testID} closeMenu={() => actionSheetRef.current?.close()} />
    </ActionSheet>
  );
}
