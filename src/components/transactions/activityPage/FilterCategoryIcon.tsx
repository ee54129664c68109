import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { getCategoryIconColors } from '../categoryIcons';

type Variant = 'posted' | 'pending';

const ICONS = new Map<string | undefined, IconName>([
  ['BillPay', 'CashControlBillPay'],
  ['Bills', 'TransactionBills'],
  ['Food', 'TransactionFood'],
  ['Health', 'TransactionHealth'],
  ['Entertainment', 'TransactionEntertainment'],
  ['Paycheck', 'TransactionPaycheck'],
  ['Shopping', 'TransactionShopping'],
  ['Services', 'TransactionServices'],
  ['Transportation', 'TransactionAutoTransport'],
  ['Travel', 'TransactionTravel'],
]);

export const getFilterCategoryIcon = (category?: string): IconName =>
  ICONS.get(category) ?? 'GenericChecking';

export const getFilterCategoryIconColors = (
  category?: string,
  variant: Variant = 'posted',
  inverted = false,
) => getCategoryIconColors(getFilterCategoryIcon(category), variant, inverted);

interface FilterCategoryIconProps {
  category?: string;
  variant?: Variant;
  /** For an icon that stands on the page itself. */
  inverted?: boolean;
  testID?: string;
}

/** The icon of what a filter pill stands for. */
export const FilterCategoryIcon = (props: FilterCategoryIconProps) => (
  <VANTUIcon
    name={getFilterCategoryIcon(props.category)}
    size="l"
    color={getFilterCategoryIconColors(props.category, props.variant, props.inverted).color}
    testID={props.testID}
  />
);
