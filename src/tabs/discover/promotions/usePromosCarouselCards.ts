/*
 * Gathers the cards of the promotions carousel from three sources: the offers of the back end, a
 * gas card and a referral card. Each source hook reports its own isLoading and gives nothing while
 * it is skipped or its data is unknown. The main hook joins their cards in a fixed order and
 * passes the ids on to useNewCards, which is skipped until no source is loading. Promotions and
 * the gas card read the same offers query but skip it on different conditions.
 */
import type { ImageSourcePropType } from 'react-native';
import { PICTURES } from '@/components/discover/pictures';
import { useTamloReferralContent } from '@/components/referral/useTamloReferralContent';
import {
  selectIsBankingActiveUser,
  selectIsWalletOnlyUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFeatureUserCanViewUpsideGasRewards } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { useNewCards } from '@/domain/discover/seenCards';
import {
  selectTamloReferFriendBenefits,
  useCanInviteToWallet,
} from '@/domain/points/referFriendBenefits';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { useReferAFriendAvailability } from '@/domain/points/useReferAFriendAvailability';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import type {
  CouponOffer,
  CouponOfferAction,
  RewardsOffersV2,
  TileOffer,
} from '@/domain/rewards/endpoints';
import { useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import { isUSStateUpsideEligible } from '@/domain/rewards/upsidePrices';
import { isWeb } from '@/platform/os';
import '@/components/referral/strings';
import './strings';

type Skip = { skip?: boolean };

/** What the back end promotes, and after it two cards of the app's own. */
export function usePromosCarouselCards({
  skip = false,
  automaticMarkSeenOnAppBackground,
}: Skip & { automaticMarkSeenOnAppBackground: boolean }) {
  // Points decide over coupons and tiles only. Someone who can't view them may still get the gas
  // card, which asks for the offers by itself.
  const canViewPoints = useCanUserViewPoints();
  const promotions = usePromotions({ skip: skip || !canViewPoints });
  const gas = useGasCard({ skip });
  const referral = useReferralCard({ skip });
  // One slow source keeps the whole carousel loading, though cards that are already known are in
  // the list by then.
  const isLoading = [promotions, gas, referral].some((source) => source.isLoading);
  const cards = [
    ...promotions.coupons.map(couponCard),
    ...promotions.tiles.map(tileCard),
    ...[gas.card, referral.card].filter((card) => card !== undefined),
  ];
  // The spread comes first, so that isLoading, cards and promotions below win over fields of the
  // same name from useNewCards. That hook is skipped while anything loads, as the ids would be an
  // incomplete list.
  return {
    ...useNewCards({
      carouselName: 'promoTiles',
      ids: cards.map(({ id }) => id),
      skip: skip || isLoading,
      automaticMarkSeenOnAppBackground,
      areFirstCardsOld: true,
    }),
    isLoading,
    cards,
    promotions,
  };
}

/**
 * Without a user id there is nobody to ask for, so the query waits until the store has one.
 */
function useOffers({ skip }: Skip) {
  const userId = useAppSelector(selectUserId);
  return useGetRewardsOffersV2Query({ userId }, { skip: skip || !userId });
}

/**
 * Coupons depend on whether friends can be invited, so both lists stay empty until that is known
 * as well as the offers. When the request fails, data is undefined and nothing is loading any
 * more: the lists are simply empty.
 */
function usePromotions({ skip }: Skip) {
  const { data, isLoading } = useOffers({ skip });
  const { isRAFEnabled, isLoading: isReferralLoading } = useReferAFriendAvailability();
  const isKnown = !skip && !isReferralLoading && data !== undefined;
  return {
    isLoading: !skip && (isLoading || isReferralLoading),
    coupons: isKnown ? withoutReferral(data.promotions, isRAFEnabled) : NONE,
    tiles: isKnown ? data.tile_offers : NONE,
  };
}

/**
 * One array for every render, so that the empty lists keep their identity. It is shared and must
 * not be changed.
 */
const NONE: never[] = [];

/** Who can't invite friends isn't asked to. */
const withoutReferral = (promotions: CouponOffer[], canInvite: boolean): CouponOffer[] =>
  canInvite ? promotions : promotions.filter(({ tag }) => tag !== 'BANKING_REFER_A_FRIEND');

/**
 * Spread into coupons and tiles alike, before their own fields.
 */
const promotionLook = {
  product: 'Cash',
  isDark: true,
  brandEyebrow: 'tamlorewards',
} as const;

/** Our own promotions show what they are for; those of partners bear their logo. */
const PICTURE_OF: Record<CouponOfferAction, ImageSourcePropType> = {
  NONE: PICTURES.rewards,
  ACTIVATE: PICTURES.cashBack,
  ADD_MONEY: PICTURES.cash,
  CARD_SWITCH: PICTURES.shopCard,
  CONTINUE: PICTURES.rewards,
  SEND_MONEY: PICTURES.people,
  SET_UP_DIRECT_DEPOSIT: PICTURES.leafCard,
  VANTU_CASH_ONBOARDING: PICTURES.checking,
  VIEW_SAVINGS: PICTURES.autosave,
};

/**
 * A picture is chosen by action only when there is no logo: an offer to SEND_MONEY without one
 * shows PICTURES.people. The Record type makes a new action fail to compile until it has a
 * picture.
 */
const couponCard = (offer: CouponOffer): DiscoverCarouselCard => ({
  ...promotionLook,
  id: offer.offer_id,
  analytics: ['PromotionCard', { PromotionId: offer.offer_id }],
  header: offer.offer_title,
  subheader: offer.offer_subtitle ?? '',
  imageSource: offer.logo ?? PICTURE_OF[offer.offer_action],
  ctaText: templateTs1('promotionCardCTA'),
});

/**
 * The offer's eyebrow becomes the subheader here, because brandEyebrow already holds the fixed one
 * from promotionLook.
 */
const tileCard = (offer: TileOffer): DiscoverCarouselCard => ({
  ...promotionLook,
  id: offer.tile_offer_id,
  analytics: ['PromotionCard', { PromotionId: offer.tile_offer_id }],
  header: offer.offer_title,
  subheader: offer.offer_eyebrow ?? '',
  imageSource: PICTURES.cashBack,
  ctaText: templateTs1('promotionCardCTA'),
});

/** Cash back at the pump, where it isn't offered among what else the app has. */
function useGasCard({ skip }: Skip) {
  const userId = useAppSelector(selectUserId);
  // The selector stands before !skip, so that this hook runs on every render. In the other order a
  // change of skip would change the number of hooks called, which React doesn't allow.
  const isFor = useAppSelector(selectIsBankingActiveUser) && !skip;
  const hasMap = useBooleanFlag('user-can-view-upside-map') === true;
  const isPromoted = useAppSelector(selectFeatureUserCanViewUpsideGasRewards);
  const { state } = useHomeAddress();
  const offers = useOffers({ skip: !isFor || !hasMap });
  // The features and profile queries are called for their loading state alone. The card waits for
  // them, so that isPromoted and the state of the address aren't judged too early.
  const isLoading = [
    offers,
    useGetUserUserIdFeaturesQuery({ userId }, { skip: !isFor || !userId }),
    useGetProfileUserQuery(undefined, { skip: !isFor }),
  ].some((query) => query.isLoading);
  // Stays undefined without offers, and isPromotion then says no.
  const tile = offers.data?.client_display.upside_promo_tile;
  const isShown =
    isFor &&
    hasMap &&
    !isLoading &&
    isPromotion(tile, isPromoted) &&
    isUSStateUpsideEligible(state);
  return { isLoading, card: isShown ? gasCard(tile) : undefined };
}

type GasTile = RewardsOffersV2['client_display']['upside_promo_tile'];

/**
 * The tile's own sections win over the customer's feature. With ['BONUS'] it is shown even if
 * isPromoted is false, with [] it is hidden even if isPromoted is true, and only a tile without
 * display_sections leaves the choice to isPromoted.
 */
const isPromotion = (tile: GasTile, isPromoted: boolean): boolean =>
  tile !== undefined && (tile.display_sections?.includes('BONUS') ?? isPromoted);

/**
 * The tile may be undefined by its type only, since isPromotion returns a plain boolean that
 * doesn't narrow it for the caller.
 */
const gasCard = (tile: GasTile): DiscoverCarouselCard => ({
  id: 'upside-gas-card',
  analytics: ['UpsideGasCard'],
  product: 'Cash',
  isDark: true,
  brandEyebrow: 'vantucash',
  // The asterisk belongs to a footnote, which the card hasn't.
  header: tile?.headerV2?.replace('*', '') ?? '',
  subheader: templateTs1('vantuUpsCarouselGasRewardsSubHeader'),
  ctaText: templateTs1('learnMore'),
  imageSource: PICTURES.gas,
  route: ['Rewards', { screen: 'UpsideRewardsDetailsModal', params: { isModal: true } }],
});

/** For those with nothing but the wallet, to bring in a friend. */
function useReferralCard({ skip }: Skip) {
  // As with gas, the selector comes first so that it is called on every render.
  const isFor = useAppSelector(selectIsWalletOnlyUser) && !isWeb() && !skip;
  const canInvite = useCanInviteToWallet();
  const benefits = useAppSelector(selectTamloReferFriendBenefits);
  const { shareInvite } = useTamloReferralContent();
  const { cash_back, minimum_spend } = benefits ?? {};
  // Compared with undefined rather than tested for truth, so that an amount of 0 still counts as
  // known.
  const isShown = isFor && canInvite && cash_back !== undefined && minimum_spend !== undefined;
  // Only an open answer on inviting counts as loading. Missing benefits don't hold up the
  // carousel; the card joins it once both amounts are there.
  return {
    isLoading: isFor && canInvite === undefined,
    card: isShown ? referralCard(cash_back, minimum_spend, shareInvite) : undefined,
  };
}

const wholeDollars = (value: number) => safeToCurrencyFormat({ value, includeCents: false });

/**
 * Without shareInvite the card has no ctaOnPress but keeps its route to the referral screen.
 */
const referralCard = (
  cashBack: number,
  minSpend: number,
  shareInvite?: () => void,
): DiscoverCarouselCard => ({
  id: 'tlo-refer-card',
  analytics: ['ReferralsTLOCard'],
  product: 'Wallet',
  isDark: true,
  brandEyebrow: 'wallet',
  header: templateTs1('tamloReferralCardHeader'),
  subheader: templateTs1('tamloReferralCardSubheader', {
    cashBack: wholeDollars(cashBack),
    minSpend: wholeDollars(minSpend),
  }),
  ctaText: templateTs1('tamloReferralCardCTA'),
  ctaOnPress: shareInvite,
  imageSource: PICTURES.people,
  route: ['Wallet', { screen: 'WalletOnlyReferral' }],
});
