import { Box } from 'vantu-ui/atoms/Box';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { useHasRoute } from '@/core/navigation/useHasRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SheetConfirm } from './SheetConfirm';
import { SheetRecurrence } from './SheetRecurrence';
import { SpeedRow } from './SpeedRow';
import { useTransferSheet } from './TransferSheetContext';
import { useOutsideAccount } from './useOutsideAccount';
import { useSheetAccounts } from './useSheetAccounts';
import './strings';

/** Within minutes by card, or in days by bank. */
export function TransferSpeedSelectorSheet() {
  const sheet = useTransferSheet();
  const { chosen, cardType, bankType } = useOutsideAccount();
  const { debitCards, linkedAccounts } = useSheetAccounts();
  const { data: constants } = useGetConstantsQuery();
  const hasOtherWays = useHasRoute('MoveMoney', 'AccountNumbers');
  const days = constants?.bank_transfers;
  return (
    <ActionSheetScrollLayout
      footer={<SheetConfirm isReady={chosen !== undefined} />}
      testID="transfer-speed-selector"
    >
      <Box role="radiogroup">
        {sheet.isRecurrent ? null : (
          <SpeedRow
            accounts={debitCards}
            transferType={cardType}
            isCard
            speed={templateTs1('transferSpeedInstant')}
          />
        )}
        {sheet.enableExternalLinkedAccountRow ? (
          <SpeedRow
            accounts={linkedAccounts}
            transferType={bankType}
            isCard={false}
            speed={
              days
                ? templateTs1('transferBankDeliveryTime', {
                    estimatedDaysMin: days.estimated_days_min,
                    estimatedDaysMax: days.estimated_days_max,
                  })
                : templateTs1('transferSpeedDays')
            }
          />
        ) : null}
      </Box>
      <SheetRecurrence />
      {hasOtherWays && sheet.direction !== 'to' ? (
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('transferSheetOtherWays')}
          disabled={sheet.isTransferRequestLoading}
          onPress={() =>
            sheet.openPage({
              name: 'OtherTransferOptionsSheet',
              params: { isRecurrent: sheet.isRecurrent },
            })
          }
          testID="transfer-other-ways"
        />
      ) : null}
    </ActionSheetScrollLayout>
  );
}
