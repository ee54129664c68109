import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserDebitAFTSendMinimumAmountLimit } from '@/domain/bankingUser/bankingUserSelectors';
import { filterUnsupportedDebitCard } from '@/domain/transfers/accounts/debitCardRules';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { useDebitAFTRules, useDebitOCTFee } from '@/domain/transfers/rules/legRules';
import { getAccountName, getLastFourText } from '@/domain/transfers/texts/accountTexts';
import { MobilePaymentRow } from '../mobilePay/MobilePaymentRow';
import { deviceWalletAccount } from '../mobilePay/useWalletTopUp';
import { useOutsideLists } from '../useOutsideLists';
import { AccountSelectorRow, MissingAccountsRow, NewAccountRow } from './AccountSelectorRow';
import { SheetConfirm } from './SheetConfirm';
import { useTransferSheet } from './TransferSheetContext';
import { useOutsideAccount, useSheetAccounts } from './useSheetAccounts';
import '@/domain/transfers/texts/strings';
import './strings';

/** Within minutes by card, or in days by bank. */
export function TransferSpeedSelectorSheet() {
  const { isMoneyOut, ...sheet } = useTransferSheet();
  const { chosen, cardType, bankType } = useOutsideAccount();
  const { debitCards, linkedAccounts } = useSheetAccounts();
  const { data: constants } = useGetConstantsQuery();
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
      {!isMoneyOut ? (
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

export const TransferSpeed = {
  BankTransfer: 'BANK_TRANSFER',
  InstantTransfer: 'INSTANT_TRANSFER',
} as const;

interface SpeedRowProps {
  accounts: TransferAccount[];
  transferType: TransferType;
  isCard: boolean;
  speed: string;
}

/** One way to move the money: an only account is picked here, several on a page of their own. */
function SpeedRow({ accounts, transferType, isCard, speed }: SpeedRowProps) {
  const { openPage, isRecurrent, product, isTransferRequestLoading } = useTransferSheet();
  const { chosen } = useOutsideAccount();
  const lists = useOutsideLists();
  const { isMissing } = isCard ? lists.cards : lists.banks;
  const [account, ...others] = accounts;
  if (isMissing) return <MissingAccountsRow isCard={isCard} />;
  if (!account) return <NewAccountRow isCard={isCard} />;
  const analytics: AnalyticsPair = [
    'TransferSpeedSelectorRow',
    { selectedSpeed: TransferSpeed[isCard ? 'InstantTransfer' : 'BankTransfer'] },
  ];
  if (others.length === 0) {
    return (
      <>
        <AccountSelectorRow
          account={account}
          transferType={transferType}
          speed={`${getLastFourText(account)} · ${speed}`}
          analyticsOf={() => analytics}
          borderBottom
        />
        {filterUnsupportedDebitCard({ account }) ? null : <NewAccountRow isCard />}
      </>
    );
  }
  const picked = accounts.find(({ id }) => id === chosen?.id);
  const title = isCard
    ? 'transferSpeedSelectorRowDebitPrimaryLabel'
    : 'transferSpeedSelectorRowACHPrimaryLabel';
  return (
    <SmallCell
      LeftmostColumn={<TransferIcon transferAccount={account} product={product} />}
      leftColumnPrimaryLabel={picked ? getAccountName(picked) : templateTs1(title)}
      leftColumnSecondaryLabel={picked ? `${getLastFourText(picked)} · ${speed}` : speed}
      multilinePrimaryLabel
      multilineSecondaryLabel
      RightmostColumn={
        picked ? <VANTUIcon name="GenericCheck" size="m" product={product} /> : undefined
      }
      aria-current={picked !== undefined}
      borderBottom
      disabled={isTransferRequestLoading}
      onPress={() =>
        openPage({ name: 'TransferAccountSelectorSheet', params: { isRecurrent, transferType } })
      }
      analytics={analytics}
      testID={isCard ? 'transfer-speed-card' : 'transfer-speed-bank'}
    />
  );
}

/** The wallet's row where it is offered, with what speaks against the amount. */
export function SheetWalletRow() {
  const sheet = useTransferSheet();
  const { error } = useDebitAFTRules({
    transferAmount: sheet.transferAmount,
    transferType: 'debit-card-to-pocket',
    fromAccount: deviceWalletAccount,
    debitAFTMinimumTransactionAmount: useAppSelector(selectUserDebitAFTSendMinimumAmountLimit),
  });
  if (!sheet.enableMobilePaymentRow) return null;
  return (
    <MobilePaymentRow
      isMobilePaySelected={sheet.isMobilePaySelected === true}
      handleMobilePayRowSelected={() => sheet.setIsMobilePaySelected?.(true)}
      baseRowAnalyticsProperties={{ transferType: 'debit-card-to-pocket' }}
      error={error}
      testID="transfer-speed-wallet"
    />
  );
}
