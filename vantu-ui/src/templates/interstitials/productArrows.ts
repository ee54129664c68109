import { COLORS, type ColorKey } from '../../theme/colors';
import type { ProductName } from '../../theme/productNames';
import { getArrowsAnimation } from './arrowsAnimation';

const arrows = (...keys: ColorKey[]) => getArrowsAnimation(keys.map((key) => COLORS.colors[key]));

const BANKING = arrows('productBrandPrimary', 'productCashPrimary', 'productSavingsPrimary');
const CREDIT = arrows(
  'productCreditCardPrimary',
  'productCreditBuilderPrimary',
  'productLoansPrimary',
);

/** Products that belong together share their arrows. */
const ARROWS: Partial<Record<ProductName, typeof BANKING>> = {
  CreditCard: CREDIT,
  CreditBuilder: CREDIT,
  CreditScore: CREDIT,
  Loans: CREDIT,
  Points: arrows('productPointsExtraLight', 'productPointsLight', 'productPointsPrimary'),
  Crypto: arrows('productCryptoExtraLight', 'productCryptoLight', 'productCryptoPrimary'),
  Invest: arrows('productInvestExtraLight', 'productInvestLight', 'productInvestPrimary'),
  Wireless: arrows('productWirelessExtraLight', 'productWirelessLight', 'productWirelessPrimary'),
};

export const getProductArrows = (product: ProductName) => ARROWS[product] ?? BANKING;
