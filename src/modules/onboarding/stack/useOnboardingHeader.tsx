/*
 * Chooses the logos that stand as titles in the onboarding headers. The product decides first,
 * then the partner, then the plain brand; a flag and the source of the product settle whether that
 * choice applies at all. Two titles come out, one for the steps before the choice of a product and
 * one for the rest, and they differ only while the flag is on and no intent has named the product.
 */
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { ProductLogos } from '@/core/header/ProductLogos';
import { isPosLoanFlow, Partner } from '@/core/products/partner';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import { useGetPartner, useGetProduct } from '@/domain/onboarding/onboardingProducts';

/**
 * These titles are made once for the module, so a header gets the same component on each render
 * instead of a new type that would mount again.
 */
const BrandTitle = () => <ProductLogos.Vantu testID="onboarding-header-brand" />;
const CashTitle = () => <ProductLogos.VantuCash testID="onboarding-header-cash" />;
const LoansTitle = () => <ProductLogos.VantuLoans testID="onboarding-header-loans" />;

/**
 * Partial: a product without an entry gives undefined, and the partner's title takes over.
 */
const TITLE_OF_PRODUCT: Partial<Record<ProductType, () => React.ReactElement>> = {
  [PRODUCT_TYPES.TAMLO]: () => <ProductLogos.Tamlo testID="onboarding-header-tamlo" />,
  [PRODUCT_TYPES.VANTU_POS_LOAN]: LoansTitle,
  [PRODUCT_TYPES.VANTU_CREDIT_BUILDER]: () => (
    <ProductLogos.VantuCreditBuilder size="s" testID="onboarding-header-credit-builder" />
  ),
  [PRODUCT_TYPES.VANTU_BANKING]: CashTitle,
  [PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS]: () => (
    <ProductLogos.VantuCreditScore size="m" testID="onboarding-header-credit-score" />
  ),
};

/** Partners who bring customers for the checking account. */
const FOR_CHECKING: (Partner | undefined)[] = [
  Partner.GROVANE_SHOPPER,
  Partner.GROVANE_ASSOCIATE,
  Partner.GROVANE_TESSEL,
  Partner.GROVANE_RETAIL,
  Partner.GROVANE_MONEY_SERVICES,
  Partner.ORRIN,
];

function titleOfPartner(partner?: Partner) {
  // Checked before the loan flow, so a partner in the list gets the cash title in either case. An
  // undefined partner isn't in the list.
  if (FOR_CHECKING.includes(partner)) return CashTitle;
  return isPosLoanFlow(partner) ? LoansTitle : BrandTitle;
}

/** What stands in the headers: the product that the customer signs up for, once it is known. */
export function useOnboardingHeader() {
  const { product, isProductFromIntent } = useGetProduct();
  const { partner } = useGetPartner();
  const isFrontDoorOn = useBooleanFlag('onboarding-fe-front-door-enabled');

  const ofProduct = product && TITLE_OF_PRODUCT[product];
  // With the flag off or not known yet, and no intent, the title is the cash one even if a product
  // is set. An intent for `VANTU_POS_LOAN` gives the loans title whatever the flag says.
  const onboardingHeaderTitle =
    isFrontDoorOn || isProductFromIntent ? (ofProduct ?? titleOfPartner(partner)) : CashTitle;
  // Example: with the flag on, no intent and `VANTU_BANKING` chosen, the steps show the cash
  // title, but the pages before the choice show the brand.
  return {
    onboardingHeaderTitle,
    beforeFrontdoorHeaderTitle:
      isFrontDoorOn && !isProductFromIntent ? BrandTitle : onboardingHeaderTitle,
  };
}

/**
 * An unknown flag counts as off.
 */
export const useIsNewFrontDoorPresentationEnabled = (): boolean =>
  useBooleanFlag('new-front-door-presentation') ?? false;
