/*
 * Lists the customer's cards or outside bank accounts, with a row for adding one and a footer that
 * confirms. The transfer type in the page parameters decides the kind, and list, missing state,
 * wording and row type all follow from it. The choice itself is shared through useOutsideAccount,
 * not kept on the page.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isInstantTransfer } from '@/domain/transfers/accounts/transferTypes';
import { useOutsideLists } from '../useOutsideLists';
import { AccountSelectorRow, MissingAccountsRow, NewAccountRow } from './AccountSelectorRow';
import { SheetConfirm } from './SheetConfirm';
import type { SheetPage } from './TransferSheetContext';
import { useOutsideAccount, useSheetAccounts } from './useSheetAccounts';
import './strings';

/** Which card, or which account at another bank. */
export function TransferAccountSelectorSheet({ params }: Pick<SheetPage, 'params'>) {
  const { chosen, cardType, bankType } = useOutsideAccount();
  const { debitCards, linkedAccounts } = useSheetAccounts();
  const isByCard = isInstantTransfer(params.transferType);
  const accounts = isByCard ? debitCards : linkedAccounts;
  const { cards, banks } = useOutsideLists();
  const { isMissing } = isByCard ? cards : banks;
  // Ready means that the chosen account is in the list shown: with a bank chosen, the card page
  // stays unconfirmed until a card is picked. The text for an empty list is held back when
  // accounts are missing, so the customer isn't told there are none next to the row that says
  // otherwise.
  return (
    <ActionSheetScrollLayout
      footer={<SheetConfirm isReady={accounts.some(({ id }) => id === chosen?.id)} />}
      testID="transfer-account-selector"
    >
      {isMissing ? <MissingAccountsRow isCard={isByCard} /> : null}
      {accounts.length === 0 && !isMissing ? (
        <Text variant="body-m-regular" color="contentSecondary" marginVertical="m">
          {templateTs1(isByCard ? 'transferSheetNoCards' : 'transferSheetNoBanks')}
        </Text>
      ) : null}
      <Box role="radiogroup">
        {accounts.map((account) => (
          <AccountSelectorRow
            key={account.id}
            account={account}
            transferType={isByCard ? cardType : bankType}
            borderBottom
          />
        ))}
      </Box>
      <NewAccountRow isCard={isByCard} />
    </ActionSheetScrollLayout>
  );
}
