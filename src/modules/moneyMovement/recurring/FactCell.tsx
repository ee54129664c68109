import { SmallCell, type SmallCellProps } from 'vantu-ui/molecules/cells/baseCells';

type FactCellProps = Pick<SmallCellProps, 'onPress' | 'analytics' | 'testID'> & {
  label: string;
  value: string;
  detail?: string;
  isLast?: boolean;
};

/** One line of what a recurring transfer does; with `onPress` it leads to where that is changed. */
export const FactCell = ({ label, value, detail, isLast = false, ...cell }: FactCellProps) => (
  <SmallCell
    leftColumnPrimaryLabel={{ text: label, color: 'contentSecondary' }}
    rightColumnPrimaryLabel={value}
    rightColumnSecondaryLabel={detail || undefined}
    chevron={cell.onPress !== undefined}
    borderBottom={!isLast}
    {...cell}
  />
);
