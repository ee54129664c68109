/*
 * Provides the sheet pages for funding a savings goal: the details, and the choices of source,
 * outside account, frequency and first day. The draft transfer lives in `TransferSheetContext`,
 * which the pages read and change, and `openPage` leads from one to the next. A source is picked
 * either straight from the pockets or on a further page of cards or bank accounts, and both ways
 * end in `useChooseSource`. The `closeOnSelect` parameter travels along that way and decides
 * whether the choice closes the sheet or returns to the details.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { FactCell } from '@/components/FactCell';
import { PocketRows } from '@/components/pockets/PocketRows';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY } from '@/domain/banking/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { isInstantTransfer, type TransferType } from '@/domain/transfers/accounts/transferTypes';
import {
  getStartDateByRecurringFrequency,
  isRecurringTransfer,
  isRepeated,
  SAVE_POCKET_ALLOWABLE_TRANSFER_FREQUENCIES,
} from '@/domain/transfers/recurringTransfers';
import {
  getAccountDisplayName,
  getAccountName,
  getLastFourText,
} from '@/domain/transfers/texts/accountTexts';
import { SavePocketGoalTransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { describeTransferDay } from '../recurring/RecurringTransferFacts';
import { FirstDayPage, FrequencyPage } from '../recurring/RecurringTransferSheets';
import {
  AccountSelectorRow,
  MissingAccountsRow,
  NewAccountRow,
} from '../sheets/AccountSelectorRow';
import { SheetConfirmButton } from '../sheets/SheetConfirm';
import {
  type SheetPage,
  type SheetPageName,
  TransferSheetContext,
  useTransferSheet,
} from '../sheets/TransferSheetContext';
import { useSheetAccounts } from '../sheets/useSheetAccounts';
import { useOutsideLists } from '../useOutsideLists';
import { GoalCalculatorCell } from './GoalCalculatorCell';
import '../strings';
import '../sheets/strings';
import './strings';

/** Money for a savings goal as it will move, with the ways to what can still be changed. */
export function SavePocketRecurringTransferDetailsSheet() {
  const { transferAmount, fromAccount, toAccount, goal, ...sheet } = useTransferSheet();
  const { frequency, startDate } = sheet.recurringTransferState;
  // Taken from the schedule in the draft rather than from the context's `isRecurrent`, so the
  // texts follow a frequency that has just been chosen.
  const repeats = isRepeated(sheet.recurringTransferState);
  const isByCard = fromAccount?.isDebitCard === true;
  // On a direct deposit or at the end of the month the frequency itself sets the day, so the start
  // date row then gets no way to the date page.
  const hasChosenDay =
    frequency !== TRANSFER_FREQUENCY.UponDirectDeposit &&
    frequency !== TRANSFER_FREQUENCY.EndOfMonth;
  // Gives no handler while a request is running, so these rows can't change what is being sent.
  // `closeOnSelect: false` makes the source page come back here after a choice.
  const open = (name: SheetPageName) =>
    sheet.isTransferRequestLoading
      ? undefined
      : () => sheet.openPage({ name, params: { isRecurrent: repeats, closeOnSelect: false } });
  // Shown in one place at a time: on the confirm button for a single transfer, beside the goal's
  // name for one that repeats.
  const amount = toCurrencyFormat(transferAmount);
  // With a card as the source the frequency row loses its handler and gains a note, in keeping
  // with the source page, which offers no cards to a repeating transfer. The terms appear for a
  // repeating transfer or a source known not to be a pocket; while no source is chosen, `undefined
  // === false` doesn't hold, so a single transfer shows none.
  return (
    <ActionSheetScrollLayout
      footer={
        <SheetConfirmButton
          label={
            repeats
              ? templateTs1('goalTransferSaveRepeatedlyButton')
              : templateTs1('goalTransferSaveOnceButton', { amount })
          }
          note={goal?.refusal}
          isReady={goal?.refusal === undefined}
          showsTerms={repeats || fromAccount?.isPocketAccount === false}
        />
      }
      testID="goal-transfer-details"
    >
      <FactCell
        label={templateTs1('transferFromHeading')}
        value={getAccountName(fromAccount)}
        detail={fromAccount && getLastFourText(fromAccount)}
        onPress={open('SavePocketTransferSourceSelectorSheet')}
        testID="goal-transfer-from"
      />
      <FactCell
        label={templateTs1('transferToHeading')}
        value={getAccountName(toAccount)}
        detail={repeats ? amount : undefined}
      />
      <FactCell
        label={templateTs1('transferFrequencyHeading')}
        value={SavePocketGoalTransferFrequencyTextMap[frequency]}
        detail={isByCard ? templateTs1('goalTransferCardOnceText') : undefined}
        onPress={isByCard ? undefined : open('SavePocketRecurringTransferFrequencySheet')}
        isLast={!repeats}
        testID="goal-transfer-frequency"
      />
      {repeats ? (
        <FactCell
          label={templateTs1('transferStartDateHeading')}
          value={describeTransferDay(frequency, startDate)}
          onPress={hasChosenDay ? open('SavePocketRecurringTransferDateSelectorSheet') : undefined}
          isLast
          testID="goal-transfer-start-date"
        />
      ) : null}
      {goal && goal.missing > 0 ? (
        <GoalCalculatorCell
          goal={goal.missing}
          amount={transferAmount}
          startDate={startDate}
          frequency={frequency}
          testID="goal-reach-date"
        />
      ) : null}
    </ActionSheetScrollLayout>
  );
}

/** Takes an account as the source, and goes back to where it was to be chosen. */
function useChooseSource({ closeOnSelect }: SheetPage['params']) {
  const { setFromAccount, closeBottomSheet, openPage, isRecurrent } = useTransferSheet();
  return (account: TransferAccount) => {
    setFromAccount(account);
    if (closeOnSelect) closeBottomSheet();
    else openPage({ name: 'SavePocketRecurringTransferDetailsSheet', params: { isRecurrent } });
  };
}

/** Which pocket the money comes from, or that it comes from outside. */
export function SavePocketTransferSourceSelectorSheet({ params }: Pick<SheetPage, 'params'>) {
  const { fromAccount, toAccount, product, isTransferRequestLoading, ...sheet } =
    useTransferSheet();
  const { pockets } = useSheetAccounts();
  const choose = useChooseSource(params);
  // Called while the rows are drawn, it fixes the transfer type and returns the press handler.
  // Spreading `params` carries `closeOnSelect` on; if it were lost, the next page would open the
  // details even where the sheet was to close.
  const openAccounts = (transferType: TransferType) => () =>
    sheet.openPage({
      name: 'SavePocketTransferAccountSelectorSheet',
      params: { ...params, transferType },
    });
  // `as const` keeps the types and text keys as literals, so TypeScript can check them where they
  // are passed on.
  const outside = [
    {
      transferType: 'external-to-pocket',
      title: 'goalTransferBankRow',
      speed: 'transferSpeedDays',
    },
    {
      transferType: 'debit-card-to-pocket',
      title: 'goalTransferCardRow',
      speed: 'transferSpeedInstant',
    },
  ] as const;
  // Cards take no part in transfers that repeat.
  const offered = outside.filter(
    ({ transferType }) =>
      !(isInstantTransfer(transferType) && isRepeated(sheet.recurringTransferState)),
  );
  // The receiving pocket is filtered out so that it can't be its own source. The border follows
  // the length of `offered`: with both rows the first gets one (0 < 1), while a bank row left
  // alone by a repeating schedule gets none (0 < 0).
  return (
    <ActionSheetScrollLayout testID="goal-transfer-sources">
      <PocketRows
        pockets={pockets.filter(({ id }) => id !== toAccount?.id)}
        chosen={fromAccount}
        onChoose={choose}
        disabled={isTransferRequestLoading}
        product={product}
        analyticsName="SavePocketTransferSourceSelectorRow"
      />
      <Box borderTopWidth={1} borderColor="borderPrimary">
        {offered.map(({ transferType, title, speed }, index) => (
          <SmallCell
            key={transferType}
            LeftmostColumn={
              <TransferIcon
                iconName={isInstantTransfer(transferType) ? 'CardCard' : 'MoneyMovementBank'}
                product={product}
              />
            }
            leftColumnPrimaryLabel={templateTs1(title)}
            leftColumnSecondaryLabel={templateTs1(speed)}
            borderBottom={index < offered.length - 1}
            disabled={isTransferRequestLoading}
            onPress={openAccounts(transferType)}
            analytics={['SavePocketTransferSpeedRow', { transferType }]}
            testID={`goal-transfer-${transferType}`}
          />
        ))}
      </Box>
    </ActionSheetScrollLayout>
  );
}

/** Which card, or which account at another bank, the money comes from. */
export function SavePocketTransferAccountSelectorSheet({ params }: Pick<SheetPage, 'params'>) {
  const sheet = useTransferSheet();
  const { linkedAccounts, debitCards } = useSheetAccounts();
  // Opened without a transfer type, the page falls back to accounts at other banks.
  const { transferType = 'external-to-pocket' } = params;
  const isCard = isInstantTransfer(transferType);
  const accounts = isCard ? debitCards : linkedAccounts;
  const lists = useOutsideLists();
  // This hook runs outside the provider rendered below, so the setter inside it is the one from
  // the surrounding context. Read from the inner provider, it would be this very function and
  // would call itself without end.
  const setFromAccount = useChooseSource(params);
  const isRecurrent = isRepeated(sheet.recurringTransferState);
  // Two members of the context are replaced for everything inside: `setFromAccount` now also
  // leaves the page after storing the account, and `isRecurrent` follows the draft's schedule. The
  // spread has to come first, or the old values would win.
  return (
    <TransferSheetContext.Provider value={{ ...sheet, isRecurrent, setFromAccount }}>
      <ActionSheetScrollLayout testID="goal-transfer-accounts">
        {(isCard ? lists.cards : lists.banks).isMissing ? (
          <MissingAccountsRow isCard={isCard} />
        ) : null}
        <Box role="radiogroup">
          {accounts.map((account) => (
            <AccountSelectorRow
              key={account.id}
              account={account}
              transferType={transferType}
              analyticsOf={(accountBalance) =>
                isCard
                  ? ['TransferInOCT', { selectedDebitCard: getAccountDisplayName(account) }]
                  : [
                      'TransferInACH',
                      { selectedBankAccount: getAccountDisplayName(account), accountBalance },
                    ]
              }
              borderBottom
            />
          ))}
        </Box>
        <NewAccountRow isCard={isCard} />
      </ActionSheetScrollLayout>
    </TransferSheetContext.Provider>
  );
}

/** How often money goes into the goal. */
export function SavePocketRecurringTransferFrequencySheet() {
  const { setRecurringTransferState } = useTransferSheet();
  // A new frequency replaces the whole schedule, not only its own field. The start date is worked
  // out afresh, so a day picked for the former frequency isn't carried over, and `enabled` is
  // derived from the frequency so that the two agree.
  return (
    <FrequencyPage
      frequencies={SAVE_POCKET_ALLOWABLE_TRANSFER_FREQUENCIES}
      texts={SavePocketGoalTransferFrequencyTextMap}
      onChoose={(frequency) =>
        setRecurringTransferState(() => ({
          frequency,
          startDate: getStartDateByRecurringFrequency(frequency),
          enabled: isRecurringTransfer(frequency),
        }))
      }
      analyticsName="FundGoalRecurringTransferFrequency"
      countsAsRecurrent={isRecurringTransfer}
    />
  );
}

/**
 * Only the analytics name is particular to goals; choosing the day is left to the shared
 * `FirstDayPage`.
 */
export const SavePocketRecurringTransferDateSelectorSheet = () => (
  <FirstDayPage analyticsName="SavePocketFundGoalRecurringDate" />
);
