/*
 * Offers two kinds of recurring transfer in a sheet: money coming in from another bank, or money
 * moved on. It holds no state of its own: the parent controls the sheet through actionSheetRef,
 * and each cell hands its press straight to one of the two callbacks. Neither cell closes the
 * sheet, so a callback that navigates has to close it first.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface RecurringTransferStarts {
  onAddMoneyPress: () => void;
  onTransferMoneyPress: () => void;
}

/**
 * Kept outside the component so that each render hands the sheet the same array; one built inline
 * would be a new object every time and look like a changed prop.
 */
const SNAP_POINTS = ['50%'];

/** Whether a new recurring transfer brings money in, or moves it on. */
export function TransferSelectorActionSheet(
  props: RecurringTransferStarts & { actionSheetRef: Ref<SheetHandle> },
) {
  return (
    <ActionSheet
      actionSheetRef={props.actionSheetRef}
      analytics={['RecurringTransferSelectorActionSheet']}
      headerText={templateTs1('recurringTransferSelectorHeader')}
      snapPoints={SNAP_POINTS}
      testID="recurring-type-selector"
    >
      <Box paddingHorizontal="gutter">
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CashControlAddMoney" size="sxl" product="Cash" />}
          leftColumnPrimaryLabel={templateTs1('profileRecurringTransferAddMoneyLabel')}
          leftColumnSecondaryLabel={templateTs1('profileRecurringTransferAddMoneySubLabel')}
          borderBottom
          onPress={props.onAddMoneyPress}
          analytics={['RecurringTransferTypeSelector', { type: 'AddMoney' }]}
          testID="recurring-type-add-money"
        />
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CashControlTransfer" size="sxl" product="Cash" />}
          leftColumnPrimaryLabel={templateTs1('profileRecurringTransferTransferMoneyLabel')}
          leftColumnSecondaryLabel={templateTs1('profileRecurringTransferTransferMoneySubLabel')}
          onPress={props.onTransferMoneyPress}
          analytics={['RecurringTransferTypeSelector', { type: 'TransferMoney' }]}
          testID="recurring-type-transfer-money"
        />
      </Box>
    </ActionSheet>
  );
}
