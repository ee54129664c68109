import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  CASH_PLUS_PER_MONTH_SPENT,
  CASH_PLUS_PERCENT,
} from '@/domain/banking/pockets/pocketInterest';
import type { DebitRewardOfferData } from '@/domain/crossSell/DebitRewardOfferData';
import '@/domain/crossSell/strings';

export const PLUS_CASH_BACK = `${CASH_PLUS_PERCENT}% back`;

type Shop = { merchantName?: string; merchantLogo?: string };

/** What Plus gives back at Grovane, as the checking account is offered with it. */
export function plusOfferOf({
  merchantName = templateTs1('rewardOfferGrovaneDetailMerchant'),
  merchantLogo = '',
}: Shop): DebitRewardOfferData {
  return {
    merchantName,
    logoUrl: merchantLogo,
    offerId: '',
    offerData: {
      detail: PLUS_CASH_BACK,
      grovaneOfferData: {
        offerId: '',
        merchantName,
        merchantLogo,
        isVantuCashPlusGrovaneOffer: true,
        isVantuCashGrovanePromotion: false,
        cashbackPercentage: `${CASH_PLUS_PERCENT}%`,
        cashbackCap: toCurrencyFormat(CASH_PLUS_PER_MONTH_SPENT, false),
        offerDetails: PLUS_CASH_BACK,
      },
    },
  };
}
