import type { ReactNode } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useMoneyMovementActionButtons } from '@/components/moneyButtons/useMoneyMovementActionButtons';
import type {
  PocketTransferAccount,
  TransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';

interface AddMoneyInsteadProps {
  /** An own account that is empty. */
  payer?: TransferAccount;
  /** The button that goes on where there is money. */
  children: ReactNode;
}

/** Takes the place of the way on while the account that pays is empty, if money can be added to it. */
export const AddMoneyInstead = ({ payer, children }: AddMoneyInsteadProps) =>
  payer?.isPocketAccount ? <AddMoneyTo pocket={payer}>{children}</AddMoneyTo> : children;

type PocketProps = { pocket: PocketTransferAccount; children: ReactNode };

function AddMoneyTo({ pocket, children }: PocketProps) {
  const { firstButton: button } = useMoneyMovementActionButtons({
    balance: 0,
    accountId: pocket.id,
    pocketType: pocket.account.type,
    isLoading: false,
  });
  if (!button) return children;
  return (
    <Button
      color={button.color}
      loading={button.skeleton}
      onPress={button.onPress}
      analytics={button.analytics}
      testID={button.testID}
    >
      {button.text}
    </Button>
  );
}
