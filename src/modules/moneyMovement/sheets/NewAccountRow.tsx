/*
 * Leads out of the transfer sheet to the screen where a card or a bank is added. The caller picks
 * the kind, the sheet context supplies navigation, product and loading state, and
 * useOutsideAccount the transfer type handed to the card screen. Nothing in the sheet itself is
 * changed here.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useHasRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTransferSheet } from './TransferSheetContext';
import { useOutsideAccount } from './useOutsideAccount';
import '@/domain/transfers/texts/strings';
import '@/domain/transfers/texts/strings';

/** The way to a card, or a bank account, that the app doesn't know yet. */
export function NewAccountRow({ isCard }: { isCard: boolean }) {
  const { parentNavigate, product, isTransferRequestLoading, isToAccountFixed } =
    useTransferSheet();
  const { cardType: transferType } = useOutsideAccount();
  const hasCardEntry = useHasRoute('DebitCard', 'AddDebitCardScreen');
  // A fixed destination hides both kinds. A missing card route hides just the card row: with
  // isCard false the route doesn't matter, so a bank can still be linked.
  if (isToAccountFixed || (isCard && !hasCardEntry)) return null;
  const open = () =>
    parentNavigate(
      isCard
        ? {
            name: 'DebitCard',
            params: {
              screen: 'AddDebitCardScreen',
              params: { role: 'BOTH', isDebitOCT: true, transferType, product },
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
