import type { Ref } from 'react';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/components/keypad/amountSheets';
import { PocketRows, type PocketRowsProps } from '@/components/pockets/PocketRows';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface RedeemPointsSelectorSheetProps
  extends Pick<PocketRowsProps, 'pockets' | 'chosen' | 'onChoose'> {
  actionSheetRef: Ref<SheetHandle>;
}

/** Which of the customer's accounts the cash goes to. */
export function RedeemPointsSelectorSheet(props: RedeemPointsSelectorSheetProps) {
  const { actionSheetRef, ...rows } = props;
  const { height } = useThemedWindowDimensions();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      hasHeader
      headerText={templateTs1('redeemTo')}
      accessibilityLabel={templateTs1('redeemTo')}
      height={Math.max(height * DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT)}
      analytics={['RedeemPointsSelectorSheet']}
      testID="redeem-points-selector"
    >
      <ActionSheetScrollLayout testID="redeem-points-selector-container">
        <PocketRows
          {...rows}
          product="Points"
          analyticsName="RedeemPointsTransferDestination"
          rowTestID="transfer-account-cell"
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
