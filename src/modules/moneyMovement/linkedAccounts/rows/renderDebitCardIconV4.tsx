import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';

export const renderDebitCardIconV4 = ({ id, isDebitCard }: TransferAccount) =>
  isDebitCard ? (
    <VANTUIcon name="CardCard" size="sxl" product="Cash" testID={`debit-card-icon-${id}`} />
  ) : null;
