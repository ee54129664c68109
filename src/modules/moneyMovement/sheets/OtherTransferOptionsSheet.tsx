/*
 * Lists ways to bring money in and sends the customer to the screen of the one pressed. Both rows
 * leave through parentNavigate to a screen under the MoveMoney route, so no account, amount or
 * recurrence of the sheet is read or changed here. The context serves for that navigation and for
 * the product the icons take.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { useTransferSheet } from './TransferSheetContext';
import './strings';

/** Ways to bring money in that need no transfer. */
export function OtherTransferOptionsSheet() {
  const { parentNavigate, product } = useTransferSheet();
  // On the web the cash row is left out and the account numbers stand alone. The dividing line
  // belongs to the cash row, so it goes with it and leaves no stray line above the remaining row.
  return (
    <Box paddingHorizontal="gutter">
      <Text variant="body-m-regular" color="contentSecondary" marginVertical="m">
        {templateTs1('otherTransferOptionsActionSheetContent')}
      </Text>
      {isWeb() ? null : (
        <SmallCell
          LeftmostColumn={<VANTUIcon name="GenericMoney" size="sxl" product={product} />}
          leftColumnPrimaryLabel={templateTs1('otherTransferOptionsItemCash')}
          analytics={['OtherTransferOptionsDepositCash']}
          hapticFeedback
          borderBottom
          onPress={() =>
            parentNavigate({
              name: 'MoveMoney',
              params: { screen: 'CashBarcodeGeneration', params: { direction: 'to' } },
            })
          }
          testID="other-transfer-options-cash"
        />
      )}
      <SmallCell
        LeftmostColumn={<VANTUIcon name="GenericAccountNumbers" size="sxl" product={product} />}
        leftColumnPrimaryLabel={templateTs1('otherTransferOptionsItemAccountNumbers')}
        analytics={['OtherTransferOptionsAccountNumbers']}
        hapticFeedback
        onPress={() => parentNavigate({ name: 'MoveMoney', params: { screen: 'AccountNumbers' } })}
        testID="other-transfer-options-account-numbers"
      />
    </Box>
  );
}
