import { Box } from 'vantu-ui/atoms/Box';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { toCurrencyFormat } from '@/core/format/currency';
import { useHasRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SheetWalletRow } from '../mobilePay/rows/SheetWalletRow';
import { useDebitOCTFee } from './rules/useDebitOCTFee';
import { SheetConfirm } from './SheetConfirm';
import { SpeedRow } from './SpeedRow';
import { useTransferSheet } from './TransferSheetContext';
import { useOutsideAccount } from './useOutsideAccount';
import { useSheetAccounts } from './useSheetAccounts';
import '@/domain/transfers/texts/strings';

/** Within minutes by card, or in days by bank. */
export function TransferSpeedSelectorSheet() {
  const sheet = useTransferSheet();
  const { chosen, cardType, bankType } = useOutsideAccount();
  const { debitCards, linkedAccounts } = useSheetAccounts();
  const { data: constants } = useGetConstantsQuery();
  const hasOtherWays = useHasRoute('MoveMoney', 'AccountNumbers');
  const isMoneyOut = sheet.direction === 'to';
  const days = isMoneyOut ? constants?.odfi_push_transfers : constants?.bank_transfers;
  const fee = useDebitOCTFee(sheet.transferAmount);
  // The row of an only card names the fee itself.
  const namesFee = isMoneyOut && fee !== undefined && debitCards.length > 1;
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
            speed={
              namesFee
                ? templateTs1('transferSpeedInstantWithFee', { fee: toCurrencyFormat(fee) })
                : templateTs1('transferSpeedInstant')
            }
          />
        )}
        <SheetWalletRow />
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
      {hasOtherWays && !isMoneyOut ? (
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
