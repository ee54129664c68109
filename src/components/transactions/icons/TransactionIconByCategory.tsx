/*
 * Draws a bare icon for a merchant category, without the well that TransactionIcon puts behind its
 * own. The glyph comes from the category alone, while the colour also depends on the variant and
 * on inverted.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { TransactionVariant } from '@/domain/transactions/getTransactionVariant';
import { getMerchantCategoryIconColors } from './getTransactionIcon';
import { getMerchantCategoryIconName } from './merchantCategories';

interface TransactionIconByCategoryProps {
  category: string;
  variant: TransactionVariant;
  /** For an icon that stands on the page itself. */
  inverted?: boolean;
}

export const TransactionIconByCategory = (props: TransactionIconByCategoryProps) => (
  <VANTUIcon
    {...getMerchantCategoryIconName(props.category)}
    size="l"
    color={getMerchantCategoryIconColors(props.category, props.variant, props.inverted).color}
  />
);
