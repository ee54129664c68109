/*
 * Shows a sheet with two other ways to get cash: an ATM and cash back. Whoever renders it holds
 * the ref that opens the sheet and hands in the function that closes it, so no open or closed
 * state is kept here. Only the ATM row reacts to a press; the cash back row has no handler and no
 * chevron, because it merely informs.
 */
import type { Ref } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  /**
   * Called by the ATM row before it navigates.
   */
  closeSheet: () => void;
}

/** For whoever has no register near. */
export function OtherWaysToWithdrawCash({ actionSheetRef, closeSheet }: Props) {
  // Rendering only prepares the way to the ATM finder, a screen inside the Profile route; nothing
  // opens until the returned function is called on a press.
  const findAtm = useOpenRoute('Profile', { screen: 'FindAnATM', params: {} });
  const title = templateTs1('otherWaysToWithdrawCash');
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={['OtherWaysToWithdrawCashSheet']}
      testID="other-ways-sheet"
    >
      <ActionSheetScrollLayout testID="other-ways">
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CashControlFindAtm" size="sxl" product="Cash" />}
          leftColumnPrimaryLabel={templateTs1('otherWaysAtmTitle')}
          leftColumnSecondaryLabel={templateTs1('otherWaysAtmText')}
          multilineSecondaryLabel
          chevron
          onPress={() => {
            // The sheet closes before the route opens, so that it does not still cover the landing
            // screen when the customer comes back.
            closeSheet();
            findAtm();
          }}
          analytics={['OtherWaysToWithdrawCashATM']}
          borderBottom
          testID="other-ways-atm"
        />
        <SmallCell
          LeftmostColumn={<VANTUIcon name="MoneyMovementCashBack" size="sxl" product="Cash" />}
          leftColumnPrimaryLabel={templateTs1('otherWaysCashBackTitle')}
          leftColumnSecondaryLabel={templateTs1('otherWaysCashBackText')}
          multilineSecondaryLabel
          chevron={false}
          testID="other-ways-cash-back"
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
