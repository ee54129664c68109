import { PRODUCT_RAMPS } from './productRamps';

type RampKey = keyof typeof PRODUCT_RAMPS;
type HiddenCreditBuilderKey = Exclude<
  Extract<RampKey, `productCreditBuilder${string}`>,
  'productCreditBuilderPrimary' | 'productCreditBuilderExtraDark'
>;
export type ProductColorKey = Exclude<RampKey, HiddenCreditBuilderKey>;

const offered = (key: string) =>
  !key.startsWith('productCreditBuilder') ||
  key === 'productCreditBuilderPrimary' ||
  key === 'productCreditBuilderExtraDark';

/** The product colours that a shade may choose. Of credit builder only two shades are on offer. */
export const PRODUCT_COLORS = Object.fromEntries(
  Object.entries(PRODUCT_RAMPS).filter(([key]) => offered(key)),
) as Record<ProductColorKey, string>;
