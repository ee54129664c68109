import type { ImageSourcePropType } from 'react-native';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';

/** What stands on a tile whose picture can't be loaded. */
export const DRAWINGS: Partial<Record<FeaturedShowcaseCard['tileVariant'], ImageSourcePropType>> = {
  [TILE_VARIANTS.APY_BANKING]: require('../../../../assets/images/crossSell/autosave.webp'),
  [TILE_VARIANTS.CLAIM_CASH]: require('../../../../assets/images/crossSell/cashCoins.webp'),
  [TILE_VARIANTS.CREDIT_BUILDER]: require('../../../../assets/images/creditBuilder/creditBuilder.png'),
  [TILE_VARIANTS.CREDIT_CARD_CASH_REWARDS]: require('../../../../assets/images/creditCardFTUX/creditCardFTUXCashRewardsCard.png'),
  [TILE_VARIANTS.CREDIT_CARD_SPEND_OFFER]: require('../../../../assets/images/creditCardFTUX/creditCardFTUXPlccCard.png'),
  [TILE_VARIANTS.CREDIT_SCORE]: require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreWelcome.webp'),
  [TILE_VARIANTS.EARLY_PAY]: require('../../../../assets/images/crossSell/leafCard.webp'),
  [TILE_VARIANTS.GAS_REWARDS]: require('../../../../assets/images/crossSell/gas.webp'),
  [TILE_VARIANTS.GLOBAL_TRANSFERS]: require('../../../../assets/images/onboarding/globalTransfer.webp'),
  [TILE_VARIANTS.GROVANE_CASHBACK]: require('../../../../assets/images/crossSell/cashBack.webp'),
  [TILE_VARIANTS.GROVANE_PLUS]: require('../../../../assets/images/onboarding/storeCard.webp'),
  [TILE_VARIANTS.MIL_POINTS_GIVEAWAY]: require('../../../../assets/images/creditCardFTUX/Celebration.png'),
  [TILE_VARIANTS.OVERDRAFT_PROTECTION]: require('../../../../assets/images/crossSell/overdraft.webp'),
  [TILE_VARIANTS.PAY_LATER_PURCHASE_POWER]: require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm1.png'),
  [TILE_VARIANTS.POINTS_SURGE]: require('../../../../assets/images/creditCardFTUX/Celebration.png'),
  [TILE_VARIANTS.REFER_A_FRIEND]: require('../../../../assets/images/referAFriend/ReferAFriendLanding.png'),
  [TILE_VARIANTS.VANTU_TO_VANTU]: require('../../../../assets/images/referAFriend/ReferAFriendLanding.png'),
  [TILE_VARIANTS.WIRELESS]: require('../../../../assets/images/wireless/phonePlan.webp'),
};
