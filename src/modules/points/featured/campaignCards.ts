/*
 * Makes showcase cards out of campaigns. One hook turns the customer's power-ups into cards that
 * lead to a screen about them, and the other makes a single card that starts the offer of a
 * checking account. Both return `isLoading` next to their result, and both show nothing when
 * skipped. They share the look in `SURGE`, so their tiles have the same variant and test ID.
 */
import { readDate } from '@/core/dates/readDate';
import { selectIsWalletUserWithoutDDA } from '@/core/enrollments/enrollmentSelectors';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';
import type { PowerUpTile } from '@/domain/points/endpoints';
import {
  findInvitation,
  isInvitation,
  useCampaignsBesidePoints,
  useUserCampaigns,
} from '@/domain/points/pointsApi';
import { hasEnded } from '@/domain/points/welcomeBonusEarned';
import { isWeb } from '@/platform/os';
import './strings';

type Options = { skip?: boolean };

const SURGE = { testID: 'featured-surge-tile', tileVariant: TILE_VARIANTS.POINTS_SURGE } as const;

/**
 * Campaigns may come without an end, and then the card gets no date at all.
 */
const asDate = (time?: string) => (time ? readDate(time) : undefined);

/** The customer's power-ups, and the bonus for a first paycheck. */
export function useDisplayPointsShowcaseCard({ skip = false }: Options = {}) {
  const { data, isLoading } = useUserCampaigns({ skip });
  const hasNoChecking = useAppSelector(selectIsWalletUserWithoutDDA);
  // Newcomers to the wallet are to earn their welcome bonus first.
  const isNew = hasNoChecking && data?.welcome_bonus?.some((bonus) => !hasEnded(bonus));
  const tiles = skip || isNew ? [] : (data?.power_up_tiles ?? []);
  // `flatMap` drops the empty lists that `toCard` returns for campaigns without a card.
  return { isLoading, cards: tiles.flatMap(toCard) };
}

function toCard(campaign: PowerUpTile): FeaturedShowcaseCard | [] {
  const { campaign_id: id, tile, details } = campaign;
  // Those that invite to a product have cards of their own.
  if (!tile || isInvitation(campaign) || hasEnded(campaign)) return [];
  const end = asDate(campaign.end_time_utc);
  // What both kinds of power-up share. The countdown isn't part of it, as only the ordinary kind
  // below shows one.
  const card = {
    ...SURGE,
    promotionId: 'power-up-points',
    subheader: tile.subtitle ?? '',
    highlightedUntil: end,
  };
  // A starter bonus leads to a screen of its own and is presented under Cash. Its header prefers
  // the short `collapsed_subheader` and falls back to the title.
  if (campaign.tag === 'STARTER_BONUS') {
    return {
      ...card,
      product: 'Cash',
      header: tile.collapsed_subheader ?? tile.title,
      imageUrl: details?.asset_url ?? getStaticResourceUrl('featured-direct-deposit'),
      route: ['Points', { screen: 'TamloCashStarterBonusInterstitial', params: { id } }],
    };
  }
  return {
    ...card,
    product: 'Points',
    header: tile.title,
    imageUrl: details?.asset_url ?? getStaticResourceUrl('featured-surge'),
    route: ['Points', { screen: 'PowerUpPointsInterstitial', params: { id } }],
    timerExpirationDate: end,
    timerPrefix: templateTs1('ends') + templateTs1('space'),
  };
}

/** Offers the checking account to those who have points, and nowhere to redeem them to. */
export function useDisplayPointsCashCrossSellPromoShowcaseCard({ skip = false }: Options = {}) {
  const offerChecking = useCheckingOffer({ trigger: 'POINTS_FEATURED_SHOWCASE_CARD' });
  // Worked out before the query so that campaigns aren't requested for a card that can't be shown.
  const isHidden = !offerChecking || isWeb() || skip;
  const { data, isLoading } = useCampaignsBesidePoints({ skip: isHidden });
  const dispatch = useAppDispatch();
  // The empty object lets the fields be read when there is no invitation. `tile` is then
  // undefined, and the next line returns without a card.
  const { tile, details, end_time_utc } = findInvitation(data, 'cash') ?? {};
  if (isHidden || !tile) return { isLoading };
  const card: FeaturedShowcaseCard = {
    ...SURGE,
    promotionId: 'power-up-points-xsell',
    product: 'Points',
    header: tile.title,
    subheader: tile.subtitle ?? '',
    imageUrl: details?.asset_url ?? getStaticResourceUrl('featured-surge'),
    highlightedUntil: asDate(end_time_utc),
    // This card has no route, because pressing it starts the offer directly. A rejected offer
    // opens the error modal, so the press doesn't end in silence.
    onPress: () => {
      offerChecking().catch(() => dispatch(showErrorModal()));
    },
  };
  return { isLoading, card };
}
