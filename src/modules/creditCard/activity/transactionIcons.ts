import type { IconName } from 'vantu-ui/icons/icons';
import {
  getFilterCategoryIcon,
  getFilterCategoryIconColors,
} from '@/components/transactions/activityPage/FilterCategoryIcon';
import { getCategoryIconColors, type IconColors } from '@/components/transactions/categoryIcons';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';

type IconLook = IconColors & { name: IconName; testID: string };

/** A category has the same icon and colour in rows, filters and charts. */
export const getCreditCardTransactionCategoryIconProps = (category?: string): IconLook => ({
  name: getFilterCategoryIcon(category),
  ...getFilterCategoryIconColors(category),
  testID: `${(category ?? 'other').toLowerCase()}-icon`,
});

/** What was no purchase, and so has no category. */
const ICONS: { [Type in CreditCardTransaction['type']]?: IconName } = {
  PAYMENT: 'MoneyMovementMoneyIn',
  REFUND: 'MoneyMovementMoneyIn',
  FEE: 'GenericFee',
  STATEMENT_CREDIT: 'MoneyMovementCashBack',
};

export function getCreditCardTransactionIconProps(transaction: CreditCardTransaction): IconLook {
  const { type, category, status } = transaction;
  const name = ICONS[type] ?? getFilterCategoryIcon(category);
  return {
    name,
    ...getCategoryIconColors(name, status === 'PENDING' ? 'pending' : 'posted'),
    testID: `${type.toLowerCase()}-icon`,
  };
}
