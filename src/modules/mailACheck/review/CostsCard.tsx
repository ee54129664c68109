import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingFee } from '@/domain/banking/endpoints';
import { getFeeAmount } from '@/domain/banking/fees';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import { getFeeText } from './getFeeText';
import '../strings';

interface Props {
  amount: number;
  pocket?: TransferAccount;
  /** Absent until it is known. */
  fee?: BankingFee;
}

/** What leaves which account once the check is sent. */
export const CostsCard = ({ amount, pocket, fee }: Props) => (
  <Card variant="flat" testID="mail-a-check-costs">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('mailACheckFromRow')}
      rightColumnPrimaryLabel={getAccountDisplayName(pocket)}
      rightColumnSecondaryLabel={
        pocket && getAccountDescription({ baseAccount: pocket, useDescriptionSuffix: false })
      }
      chevron={false}
      skeleton={!pocket}
      borderBottom
    />
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('mailACheckFeeRow')}
      rightColumnPrimaryLabel={getFeeText(fee)}
      chevron={false}
      skeleton={!fee}
      borderBottom
    />
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('mailACheckTotalRow')}
      rightColumnPrimaryLabel={toCurrencyFormat(amount + getFeeAmount(fee))}
      chevron={false}
      skeleton={!fee}
    />
  </Card>
);
