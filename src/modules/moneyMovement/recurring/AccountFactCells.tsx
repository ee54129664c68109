import { templateTs1 } from '@/core/strings/templateTs1';
import { getLastFourText } from '@/domain/transfers/texts/accountTexts';
import '@/domain/transfers/texts/strings';
import { FactCell } from './FactCell';
import type { TransferSide } from './toTransferSide';

interface AccountFactCellsProps {
  from: TransferSide;
  to: TransferSide;
  isLast?: boolean;
}

const toFact = ({ name, account }: TransferSide) => ({
  value: name,
  detail: account && getLastFourText(account),
});

/** Where the money comes from and where it goes. */
export const AccountFactCells = ({ from, to, isLast }: AccountFactCellsProps) => (
  <>
    <FactCell label={templateTs1('transferFromHeading')} {...toFact(from)} />
    <FactCell label={templateTs1('transferToHeading')} {...toFact(to)} isLast={isLast} />
  </>
);
