/*
 * Draws the rows for picking a card or bank account outside: one for a known account, one in place
 * of a list that couldn't be loaded, and one that leads to adding an account. They share the
 * sheet's context and the choice held by useOutsideAccount: pressing a usable account calls
 * choose, and the row with the chosen id shows as selected. While a transfer request runs each row
 * is disabled, so the choice can't change under it.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { getAccountName, getLastFourText } from '@/domain/transfers/texts/accountTexts';
import { useOutsideLists } from '../useOutsideLists';
import { useTransferSheet } from './TransferSheetContext';
import { useAccountRow } from './useAccountRow';
import { useOutsideAccount } from './useSheetAccounts';
import '../strings';
import '@/core/layout/strings';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import './strings';

interface AccountSelectorRowProps {
  account: TransferAccount;
  transferType: TransferType;
  /** How soon the money moves, where the page doesn't say so for all. */
  speed?: string;
  borderBottom: boolean;
  /** Takes the balance, where the other bank has told it. */
  analyticsOf?: (accountBalance?: number) => AnalyticsPair;
}

/** One account outside that the money can come from, or go to. */
export function AccountSelectorRow(props: AccountSelectorRowProps) {
  const { account, transferType, speed, borderBottom, analyticsOf } = props;
  const { product, parentNavigate, isTransferRequestLoading } = useTransferSheet();
  const { chosen, choose } = useOutsideAccount();
  const row = useAccountRow(account, transferType);
  const balance = row.externalAccountBalance;
  // Shared by both forms of the row. The second line joins only the parts that exist, so a speed
  // without a balance leaves no stray dot. The balance shows only when money comes from this
  // account, and the check is against undefined so that a balance of 0 still shows.
  const texts = {
    leftColumnPrimaryLabel: getAccountName(account),
    leftColumnSecondaryLabel: [
      speed ?? getLastFourText(account),
      balance !== undefined && transferType === 'external-to-pocket'
        ? templateTs1('transferSheetBalance', { balance: toCurrencyFormat(balance) })
        : undefined,
    ]
      .filter(Boolean)
      .join(' · '),
    leftColumnTertiaryLabel: row.note,
    multilinePrimaryLabel: true,
    multilineSecondaryLabel: true,
    borderBottom,
    testID: `transfer-account-${account.id}`,
  };
  const icon = <TransferIcon transferAccount={account} product={product} />;

  // An account that awaits its check can't be chosen: this form has no checkmark, and a press
  // opens the information screen, with canVerify telling it whether the account can be verified.
  if (row.awaitsCheck) {
    const openInfo = () =>
      parentNavigate({
        name: 'MoveMoney',
        params: {
          screen: 'LinkedAccountVerificationInfo',
          params: { canVerify: row.isVerifiable },
        },
      });
    return (
      <SmallCell
        {...texts}
        LeftmostColumn={icon}
        disabled={isTransferRequestLoading}
        onPress={openInfo}
      />
    );
  }
  // Selection compares ids and not objects, so the mark survives when the account is loaded again
  // as a new object. The caller's analyticsOf replaces the default event and receives the balance
  // even where the row doesn't show it.
  return (
    <RightCheckmarkCell
      {...texts}
      LeftmostColumn={icon}
      selected={chosen?.id === account.id}
      disabled={!row.isUsable || isTransferRequestLoading}
      onChange={() => choose(account)}
      product={product}
      analytics={analyticsOf?.(balance) ?? ['TransferAccountSelectorRow', { transferType }]}
    />
  );
}

/** Stands for the cards, or the bank accounts, that couldn't be loaded. */
export function MissingAccountsRow({ isCard }: { isCard: boolean }) {
  const { product, isTransferRequestLoading } = useTransferSheet();
  const { cards, banks } = useOutsideLists();
  // Follows only the list this row stands for, so the skeleton appears while that one is loading.
  const { isLoading } = isCard ? cards : banks;
  // One repeat serves both cards and banks; isCard picks only the icon, texts, loading flag and
  // test id.
  const repeat = useRepeatFailedReads();
  return (
    <SmallCell
      LeftmostColumn={
        <TransferIcon iconName={isCard ? 'CardCard' : 'MoneyMovementBank'} product={product} />
      }
      leftColumnPrimaryLabel={templateTs1(
        isCard ? 'transferCardsNotLoaded' : 'transferBanksNotLoaded',
      )}
      leftColumnSecondaryLabel={templateTs1('loadFailedRetry')}
      multilinePrimaryLabel
      chevron={false}
      borderBottom
      skeleton={isLoading}
      disabled={isTransferRequestLoading}
      onPress={repeat}
      testID={isCard ? 'transfer-cards-missing' : 'transfer-banks-missing'}
    />
  );
}

/** The way to a card, or a bank account, that the app doesn't know yet. */
export function NewAccountRow({ isCard }: { isCard: boolean }) {
  const { parentNavigate, product, isTransferRequestLoading, isToAccountFixed, goal } =
    useTransferSheet();
  const { cardType: transferType } = useOutsideAccount();
  // With a fixed destination no new account is offered. The hooks stay above this return because
  // React needs the same hooks to run in each render.
  if (isToAccountFixed) return null;
  // A card's screen is told the transfer type, product and purpose, while a bank account only
  // needs Plaid's link action. Without a goal isDebitOCT is true and isSavingGoalFlow false; with
  // one they swap.
  const open = () =>
    parentNavigate(
      isCard
        ? {
            name: 'DebitCard',
            params: {
              screen: 'AddDebitCardScreen',
              // Who saves for a goal comes back to it, not to another screen that moves money.
              params: {
                role: 'BOTH',
                isDebitOCT: goal === undefined,
                isSavingGoalFlow: goal !== undefined,
                transferType,
                product,
              },
            },
          }
        : { name: 'Plaid', params: { action: 'LINK' } },
    );
  return (
    <SmallCell
      LeftmostColumn={<VANTUIcon name="GenericPlusCircle" size="sxl" product={product} />}
      leftColumnPrimaryLabel={templateTs1(
        isCard ? 'transferSheetAddCard' : 'transferAddNewBankAccount',
      )}
      disabled={isTransferRequestLoading}
      onPress={open}
      testID={isCard ? 'transfer-add-card' : 'transfer-add-bank'}
    />
  );
}
