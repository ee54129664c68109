import { HOME_LANDING, type Landing } from '@/core/navigation/landOn';
import type { CrossSellEntryPoint } from './entryPoint';

type UXAction = {
  /** Whether the customer is told that the account is open. */
  showApprovedFeedback: boolean;
  route: Landing;
};

/** What follows an approval, by what the customer came for. */
export function getPostDDACrossSellUXAction(entryPoint: CrossSellEntryPoint): UXAction {
  switch (entryPoint.trigger) {
    case 'DEBIT_REWARDS':
      return { showApprovedFeedback: true, route: getDebitRewardsRoute(entryPoint) };
    case 'TAMLO_ECOM':
      return {
        showApprovedFeedback: true,
        route: { name: 'WalletEcom', params: { screen: 'WalletEcomScreen' } },
      };
    case 'PARTNER_DDA_ONBOARDING':
      return {
        showApprovedFeedback: false,
        route: { name: 'Onboarding', params: { screen: 'OnboardingApplicationApprovedScreen' } },
      };
    default:
      return { showApprovedFeedback: true, route: HOME_LANDING };
  }
}

/** Whoever came for a merchant's cash back goes on to it. */
export function getDebitRewardsRoute({ trigger, payload }: CrossSellEntryPoint): Landing {
  const offer = trigger === 'DEBIT_REWARDS' ? payload?.debitRewardOfferData : undefined;
  const grovane = offer?.offerData.grovaneOfferData;
  if (grovane?.isVantuCashPlusGrovaneOffer) {
    return {
      name: 'CrossSell',
      params: {
        screen: 'DirectDepositInterstitialCrossSell',
        params: { vantuCashPlusGrovaneXSell: true },
      },
    };
  }
  if (grovane?.isVantuCashGrovanePromotion) {
    const { merchantLogo, merchantName, offerDetails, offerId } = grovane;
    return discover({
      grovanePromotionXsell: { merchantLogo, merchantName, offerDetails, offerId },
    });
  }
  const preActivateRuleId = offer?.offerId;
  return discover({ preActivateRuleId, triggerXSellFlowSuccess: !preActivateRuleId });
}

const discover = (params: object): Landing => ({
  name: 'Landing',
  params: { screen: 'VantuUpsTab', params: { screen: 'Discover', params } },
});
