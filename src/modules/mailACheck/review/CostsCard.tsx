import { Card } from 'vantu-ui/molecules/cards/Card';
import { FactCell } from '@/components/FactCell';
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
  <Card testID="mail-a-check-costs">
    <FactCell
      label={templateTs1('mailACheckFromRow')}
      value={getAccountDisplayName(pocket)}
      detail={pocket && getAccountDescription({ baseAccount: pocket, useDescriptionSuffix: false })}
      skeleton={!pocket}
    />
    <FactCell label={templateTs1('mailACheckFeeRow')} value={getFeeText(fee)} skeleton={!fee} />
    <FactCell
      label={templateTs1('mailACheckTotalRow')}
      value={toCurrencyFormat(amount + getFeeAmount(fee))}
      skeleton={!fee}
      isLast
    />
  </Card>
);
