import { Card } from 'vantu-ui/molecules/cards/Card';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WalletActivityTransactionIcon } from './WalletActivityTransactionIcon';
import { getCashBackText } from './walletEarnings';
import './strings';

interface WalletCashBackCardProps {
  /** Dollars. */
  cashback: number;
  isPending: boolean;
}

/** What a payment gave back. */
export function WalletCashBackCard({ cashback, isPending }: WalletCashBackCardProps) {
  if (!cashback) return null;
  return (
    <Card marginTop="m" testID="wallet-cash-back-card">
      <BigCell
        LeftmostColumn={
          <WalletActivityTransactionIcon
            category="TamloCashback"
            variant={isPending ? 'pending' : 'posted'}
            testID="wallet-cash-back"
          />
        }
        leftColumnPrimaryLabel={templateTs1('tamloWalletCashBackCellLeftPrimaryLabel')}
        leftColumnSecondaryLabel={templateTs1('tamloWalletCashBackCellLeftSecondaryLabel')}
        rightColumnPrimaryLabel={getCashBackText(cashback)}
        italicized={isPending}
        chevron={false}
        testID="wallet-cash-back-card-cell"
      />
    </Card>
  );
}
