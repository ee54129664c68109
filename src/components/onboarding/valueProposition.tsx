/*
 * Fetches the sign-up offer for the current partner and channel and shows it in a banner. The hook
 * decides from the onboarding state whether an offer applies, runs the query only then, and
 * reduces the answer to a text, a link label and a link. Both banner components read that same
 * result and differ in how they treat a press on the link.
 */
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { DealBanner } from 'vantu-ui/molecules/DealBanner';
import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  selectApplicationId,
  selectChannel,
  selectDDACrossSellEntryPoint,
  selectQuilletContextOrNull,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, Partner } from '@/core/products/partner';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import { useAppSelector } from '@/core/store/hooks';
import { useGetOnboardingValuePropByPartnerQuery } from '@/domain/onboarding/applicationsApi';
import { useGetPartner, useGetProduct } from '@/domain/onboarding/onboardingProducts';

const logger = new EnhancedLogger({ namespace: 'BankingOnboarding', teamTag: 'DOR' });

/** What the customer gets for signing up, which a partner may word for its own customers. */
export function useOnboardingValuePropBanner({ productType }: { productType?: ProductType } = {}) {
  const { partner } = useGetPartner();
  // The product of the onboarding wins, and the argument only fills in when there is none. With no
  // product in the onboarding and VANTU_BANKING passed in, the checking rule below can still hold.
  const product = useGetProduct().product ?? productType;
  const channel = useAppSelector(selectChannel);
  const isWalletUser = useAppSelector(selectIsWalletUser);
  const deskContext = useAppSelector(selectQuilletContextOrNull);
  const crossSellEntryPoint = useAppSelector(selectDDACrossSellEntryPoint);

  // All three conditions must hold: a wallet user or a point-of-sale loan partner gets no offer on
  // the strength of the checking product alone, though either may still get one through the entry
  // point or the desk context.
  const isForChecking =
    product === PRODUCT_TYPES.VANTU_BANKING && !isWalletUser && !isPosLoanFlow(partner);
  // The two selectors mark absence differently, undefined for the entry point and null for the
  // desk context, so each needs its own comparison.
  const isShown = crossSellEntryPoint !== undefined || deskContext !== null || isForChecking;
  // Without a partner the key is 'NO_PARTNER'. The desk context is sent for one partner only, with
  // null turned into undefined; for the others it can cause the query to run but isn't part of the
  // request.
  const { data } = useGetOnboardingValuePropByPartnerQuery(
    {
      key: partner ?? 'NO_PARTNER',
      context: partner === Partner.GROVANE_MONEY_SERVICES ? (deskContext ?? undefined) : undefined,
      channel,
    },
    { skip: !isShown },
  );
  // The text is an empty string until there is data, while the label and link stay undefined.
  return {
    bannerText: data?.valuePropString ?? '',
    bannerLinkString: data?.moreDetailsString,
    bannerLink: data?.moreDetailsLink,
  };
}

/** Stands under the header of onboarding screens; nothing where there is nothing to say. */
export function ValPropBanner({ isInHeader = true }: { isInHeader?: boolean }) {
  const { bannerText, bannerLink, bannerLinkString } = useOnboardingValuePropBanner();
  return (
    <DealBanner
      bannerText={bannerText}
      bannerLinkText={bannerLinkString}
      onLinkPress={() => bannerLinkString && openUrlInBrowser(bannerLink)}
      marginVertical="xs"
      marginLeft={isInHeader ? 'm' : undefined}
      marginRight={isInHeader ? 'm' : undefined}
      testID="val-prop-banner"
    />
  );
}

interface ProductDealBannerProps {
  /** Counts while the onboarding names no product. */
  productType?: ProductType;
  testID: string;
}

export function ProductDealBanner({ productType, testID }: ProductDealBannerProps) {
  const { bannerText, bannerLink, bannerLinkString } = useOnboardingValuePropBanner({
    productType,
  });
  const application_id = useAppSelector(selectApplicationId);
  // Opens the link only when it has both an address and a label; an empty string counts as
  // missing. Otherwise the press is logged with both values, which tells which of them was absent
  // and for which application.
  const openLink = () => {
    if (bannerLink && bannerLinkString) {
      openUrlInBrowser(bannerLink);
      return;
    }
    logger.error('Deal banner link failed', {
      error: 'bannerLink / bannerLinkString undefined',
      meta: { banner_link: bannerLink, banner_link_string: bannerLinkString, application_id },
    });
  };
  return (
    <DealBanner
      bannerText={bannerText}
      bannerLinkText={bannerLinkString}
      onLinkPress={openLink}
      testID={testID}
    />
  );
}

/** Heads the application for a checking account, wherever it was offered. */
export const BankingDealBanner = ({ testID }: { testID: string }) => (
  <ProductDealBanner productType={PRODUCT_TYPES.VANTU_BANKING} testID={testID} />
);
