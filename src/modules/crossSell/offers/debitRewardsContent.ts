import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DebitRewardOfferData } from '@/domain/crossSell/DebitRewardOfferData';
import type { DisclaimerPart, OfferBenefitsV2 } from '@/domain/crossSell/endpoints';
import '@/domain/crossSell/strings';
import './strings';

interface DebitRewardsContent {
  subtitle?: string;
  /** Absent for an offer that there is nothing to say about. */
  disclaimer?: readonly DisclaimerPart[];
}

type Disclaimers = OfferBenefitsV2['disclaimer'];

/** What the cash back of a merchant says for the account. */
export const getDRXSellInterstitialContent = (
  data: DebitRewardOfferData,
  disclaimers: Disclaimers,
): DebitRewardsContent =>
  data.merchantName === templateTs1('rewardOfferGrovaneDetailMerchant')
    ? getGrovaneContent(data, disclaimers)
    : {
        subtitle: templateTs1('debitRewardsDDACrossSellMerchantSubtitle', {
          offer: data.offerData.detail,
          merchantName: data.merchantName,
        }),
        disclaimer: [
          templateTs1('ddaVantuTapCrossSellDisclaimer1'),
          {
            text: templateTs1('ddaVantuTapCrossSellDisclaimer2'),
            url: config.VANTU_CASH_REWARDS_PROGRAM_TERMS,
            testID: 'debit-rewards-xsell-interstitial-vantu-promotions-link',
          },
        ],
      };

function getGrovaneContent(
  { offerData: { detail, grovaneOfferData } }: DebitRewardOfferData,
  disclaimers: Disclaimers,
): DebitRewardsContent {
  const { cashbackPercentage, cashbackCap } = grovaneOfferData ?? {};
  const asPoints = disclaimers?.cash_back_as_points ?? [];
  if (grovaneOfferData?.isVantuCashPlusGrovaneOffer || offers(detail, 3)) {
    return {
      subtitle: templateTs1('debitRewardsDDACrossSellGrovaneSubtitle', {
        percentage: cashbackPercentage ?? '3%',
        cashbackCap: cashbackCap ?? '$150',
      }),
      disclaimer: asPoints.length > 0 ? ['*', ...asPoints] : [],
    };
  }
  if (grovaneOfferData?.isVantuCashGrovanePromotion || offers(detail, 10)) {
    return {
      subtitle: templateTs1('debitRewardsDDACrossSellGrovane10PercentSubtitle', {
        percentage: cashbackPercentage ?? '10%',
        cashbackCap: cashbackCap ?? '$200',
      }),
      disclaimer: disclaimers?.offer_term ?? [],
    };
  }
  return {};
}

/** Whether a text names the percentage itself, and not one that ends the same. */
const offers = (detail: string, percent: number) =>
  new RegExp(`(?<![\\d.,])${percent}\\s?%`).test(detail);
