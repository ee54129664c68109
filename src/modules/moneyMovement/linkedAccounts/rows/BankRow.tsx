import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell, type SmallCellProps } from 'vantu-ui/molecules/cells/baseCells';

/** An account at another bank; one that is still being checked stands back. */
export const BankRow = ({ isPending, ...cell }: SmallCellProps & { isPending: boolean }) => (
  <SmallCell
    LeftmostColumn={
      <VANTUIcon
        name="MoneyMovementBank"
        size="sxl"
        color={isPending ? 'contentDisabled' : 'productCashPrimary'}
      />
    }
    italicized={isPending}
    chevron={false}
    borderBottom
    {...cell}
  />
);
