/*
 * Holds the name, description and icon of each product that can have a tile at the front door. The
 * tiles ask through lookOf, which adds the product's UI type and resolves the texts.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { UI_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import type { ProductType } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/**
 * The texts are functions so that templateTs1 runs when a tile is drawn, not once when the module
 * loads.
 */
const LOOKS: Partial<
  Record<ProductType, { name: () => string; description: () => string; icon: IconName }>
> = {
  vantu_banking: {
    name: () => templateTs1('cashCapitalized'),
    description: () => templateTs1('frontDoorCashDescription'),
    icon: 'CardCard',
  },
  vantu_wallet: {
    name: () => templateTs1('wallet'),
    description: () => templateTs1('frontDoorWalletDescription'),
    icon: 'GenericChecking',
  },
  vantu_credit_insights: {
    name: () => templateTs1('creditScore'),
    description: () => templateTs1('frontDoorCreditScoreDescription'),
    icon: 'CreditBuilderCreditMonitor',
  },
  vantu_credit_card: {
    name: () => templateTs1('creditCard'),
    description: () => templateTs1('frontDoorCreditCardDescription'),
    icon: 'CardCard',
  },
};

/** What the tile of a product shows; nothing for one that nobody starts with. */
export function lookOf(productType: ProductType) {
  // Partial makes a missing entry a normal case: look is undefined then, and the && passes that on
  // to the caller.
  const look = LOOKS[productType];
  return (
    look && {
      product: UI_PRODUCT_TYPE_MAP[productType],
      productName: look.name(),
      productDescription: look.description(),
      PrimaryIconName: look.icon,
    }
  );
}
