import type { ImageSourcePropType } from 'react-native';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';
import { PICTURES } from '../pictures';

/** What stands on a tile whose picture can't be loaded. */
export const DRAWINGS: Partial<Record<FeaturedShowcaseCard['tileVariant'], ImageSourcePropType>> = {
  [TILE_VARIANTS.APY_BANKING]: PICTURES.autosave,
  [TILE_VARIANTS.CLAIM_CASH]: PICTURES.cash,
  [TILE_VARIANTS.CREDIT_BUILDER]: PICTURES.creditBuilder,
  [TILE_VARIANTS.CREDIT_CARD_CASH_REWARDS]: PICTURES.creditCard,
  [TILE_VARIANTS.CREDIT_CARD_SPEND_OFFER]: PICTURES.creditCardForShop,
  [TILE_VARIANTS.CREDIT_SCORE]: PICTURES.creditScore,
  [TILE_VARIANTS.EARLY_PAY]: PICTURES.leafCard,
  [TILE_VARIANTS.GAS_REWARDS]: PICTURES.gas,
  [TILE_VARIANTS.GLOBAL_TRANSFERS]: PICTURES.globe,
  [TILE_VARIANTS.GROVANE_CASHBACK]: PICTURES.cashBack,
  [TILE_VARIANTS.GROVANE_PLUS]: PICTURES.shopCard,
  [TILE_VARIANTS.MIL_POINTS_GIVEAWAY]: PICTURES.rewards,
  [TILE_VARIANTS.OVERDRAFT_PROTECTION]: PICTURES.overdraft,
  [TILE_VARIANTS.PAY_LATER_PURCHASE_POWER]: PICTURES.payLater,
  [TILE_VARIANTS.POINTS_SURGE]: PICTURES.rewards,
  [TILE_VARIANTS.REFER_A_FRIEND]: PICTURES.people,
  [TILE_VARIANTS.VANTU_TO_VANTU]: PICTURES.people,
  [TILE_VARIANTS.WIRELESS]: PICTURES.wireless,
};
