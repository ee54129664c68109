/*
 * Routes links to points, campaigns and rewards. Both handlers defer the path until their data is
 * ready, then seek a pattern in their table of item links, whose entry builds the screen from the
 * id in the query. Paths that fit no pattern are looked up whole in a map of fixed screens and
 * after that among the plain links. An item link without an id is logged and falls back to a
 * default page. Tables and maps are built once, so the states in the maps are shared between calls
 * and must not be changed.
 */
import { withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { BALANCE_PATH_DEFAULT, DISCOVER_PATH_DEFAULT, type LinkState, leadTo } from './LinkState';
import {
  CAMPAIGN_INTERSTITIAL_CONTEXT_DEEP_LINK_REGEX,
  CAMPAIGN_POWER_UP_DEEP_LINK_REGEX,
  CAMPAIGN_TILE_SHEET_CONTEXT_DEEP_LINK_REGEX,
  REWARDS_TILE_CONTEXT_DEEP_LINK_REGEX,
  REWARDS_TILE_SHEET_CONTEXT_DEEP_LINK_REGEX,
  REWARDS_UPSIDE_OFFER_CONTEXT_DEEP_LINK_REGEX,
  REWARDS_VANTU_TAP_CONTEXT_DEEP_LINK_REGEX,
} from './linkPatterns';
import { stateOfPlainLink } from './plainLinks';

const logger = baseLogger.extend('LINKING');

type DataLink = { path: string; deferLink: (link: string) => void };

/** A link to one thing among many, which its query names by `id`. */
type ItemLink = {
  /**
   * Its first group has to hold the query, where getDeepLinkIdParameter looks for the id. It must
   * not have the g or y flag, since test and exec would then carry a position from one call to the
   * next.
   */
  pattern: RegExp;
  /** By which the log is searched, to the letter. */
  name: string;
  /**
   * For a success message spelled otherwise than the failure message. Without it, name serves for
   * both.
   */
  successName?: string;
  /**
   * Called with an id that isn't empty.
   */
  screenOf: (id: string) => LinkState;
};

const discover = (params: object) =>
  leadTo('Landing', { screen: 'VantuUpsTab', params: { screen: 'Discover', params } });

export const getPowerUpTileInterstitial = (id: string) =>
  leadTo('Points', { screen: 'PowerUpPointsInterstitial', params: { id } });
/**
 * Campaign and rewards tile sheets both open through this, so a change here moves the links of
 * both tables.
 */
export const getLandingVantuUpsTileSheet = (id: string) => discover({ tileSheetId: id });
export const getPromoTileInterstitial = (id: string) =>
  leadTo('Points', { screen: 'PromoTilePointsInterstitial', params: { id } });
export const getRewardsUpsideOfferRoute = (offerId: string) =>
  leadTo('Rewards', { screen: 'UpsideRewardsDetailsModal', params: { offerId, isModal: true } });
export const getRewardsTileRoute = (rewardOfferId: string) =>
  leadTo('Rewards', { screen: 'TileRewardsDetailsScreen', params: { rewardOfferId } });
export const getRewardsVantuTapRoute = (id: string) =>
  leadTo('Rewards', { screen: 'VantuTap', params: { id } });

/**
 * The keys are compared with the path after its query is cut, and they win over the plain links.
 */
const POINTS_SCREENS = new Map<string, LinkState>([
  [
    'link/points/shareable-boost',
    leadTo('Points', { screen: 'ShareableBoostInterstitial', params: { isModal: true } }),
  ],
  ['link/points/feature-tile', discover({ hasPointsFeatureSheet: true })],
  ['link/points/starter-bonus', leadTo('Points', { screen: 'TamloCashStarterBonusInterstitial' })],
]);

/**
 * The first pattern that fits is taken, so the order counts wherever two patterns could match the
 * same path.
 */
const CAMPAIGNS: ItemLink[] = [
  {
    pattern: CAMPAIGN_POWER_UP_DEEP_LINK_REGEX,
    name: 'Power up',
    screenOf: getPowerUpTileInterstitial,
  },
  {
    pattern: CAMPAIGN_TILE_SHEET_CONTEXT_DEEP_LINK_REGEX,
    name: 'Campaign tile sheet',
    successName: 'Campaign Tile sheet',
    screenOf: getLandingVantuUpsTileSheet,
  },
  {
    pattern: CAMPAIGN_INTERSTITIAL_CONTEXT_DEEP_LINK_REGEX,
    name: 'Campaign interstitial',
    screenOf: getPromoTileInterstitial,
  },
];

type PointsLink = DataLink & { isPointsReady: boolean };

export function handlePointsLink(link: PointsLink): LinkState | undefined {
  const { path, deferLink, isPointsReady } = link;
  // Stands before any matching, so campaigns and fixed screens wait alike. The path is deferred
  // with its query, which holds the id.
  if (!isPointsReady) {
    logger.info('Deferring points link');
    deferLink(path);
    return undefined;
  }
  const campaign = CAMPAIGNS.find(({ pattern }) => pattern.test(path));
  if (!campaign) return POINTS_SCREENS.get(withoutQuery(path)) ?? stateOfPlainLink(path);
  // The pattern has matched already, so what can still be missing is the id. With id=42 the
  // campaign opens for 42, while an empty or absent id is logged as an error and leads to the
  // discover page.
  const id = getDeepLinkIdParameter(path, campaign.pattern);
  if (id) {
    logger.info(`${campaign.successName ?? campaign.name} deeplink succeeded`);
    return campaign.screenOf(id);
  }
  logger.error(`${campaign.name} deeplink failed and went to default discover path`);
  return DISCOVER_PATH_DEFAULT;
}

/**
 * The pattern for tile sheets stands ahead of the one for tiles, and the first that fits is taken.
 */
const REWARDS: ItemLink[] = [
  {
    pattern: REWARDS_UPSIDE_OFFER_CONTEXT_DEEP_LINK_REGEX,
    name: 'Rewards Upside Offer',
    screenOf: getRewardsUpsideOfferRoute,
  },
  {
    pattern: REWARDS_TILE_SHEET_CONTEXT_DEEP_LINK_REGEX,
    name: 'Rewards Tile sheet',
    screenOf: getLandingVantuUpsTileSheet,
  },
  {
    pattern: REWARDS_TILE_CONTEXT_DEEP_LINK_REGEX,
    name: 'Rewards Bonus Tile',
    screenOf: getRewardsTileRoute,
  },
  {
    pattern: REWARDS_VANTU_TAP_CONTEXT_DEEP_LINK_REGEX,
    name: 'Rewards Vantu-Tap',
    screenOf: getRewardsVantuTapRoute,
  },
];

/**
 * Shared by the map below and by the extra wait in handleRewardsLink, which must mean the same
 * path.
 */
const GAS_REWARDS = 'link/gasrewardsmay24';

const REWARDS_SCREENS = new Map<string, LinkState>([
  [
    'link/spend/cashrewards/threePercentOfferSheet',
    leadTo('Rewards', { screen: 'RewardsOffersScreen', params: { isOfferSheetOpen: true } }),
  ],
  ['link/rewards/near-you', leadTo('Rewards', { screen: 'UpsideRewardsScreen' })],
  [GAS_REWARDS, leadTo('Rewards', { screen: 'GasRewardsDetails' })],
]);

type RewardsLink = DataLink & {
  isRewardsReady: boolean;
  /**
   * Without it, a link that is past the waits leads to the balance page, whatever it names.
   */
  isRewardsEligible: boolean;
  /**
   * Matters for the gas rewards path alone.
   */
  isBankingFeaturesReady: boolean;
};

export function handleRewardsLink(link: RewardsLink): LinkState | undefined {
  const { path, deferLink, isRewardsReady, isRewardsEligible, isBankingFeaturesReady } = link;
  const plainPath = withoutQuery(path);
  if (!isRewardsReady) {
    logger.info('Deferring rewards link');
    deferLink(path);
    return undefined;
  }
  // A second wait after the first, so one gas link may be deferred once for each kind of data. It
  // also comes before eligibility is looked at, so a customer who isn't eligible waits as well.
  if (plainPath === GAS_REWARDS && !isBankingFeaturesReady) {
    logger.info('Deferring gas reward link because banking features not ready');
    deferLink(path);
    return undefined;
  }
  const reward = REWARDS.find(({ pattern }) => pattern.test(path));
  if (!reward) {
    // Eligibility covers the plain links too. The way to the balance page isn't logged here,
    // unlike the one below.
    return isRewardsEligible
      ? (REWARDS_SCREENS.get(plainPath) ?? stateOfPlainLink(path))
      : BALANCE_PATH_DEFAULT;
  }
  const id = getDeepLinkIdParameter(path, reward.pattern);
  // A missing id and a missing eligibility share one warning and one fallback, so the log doesn't
  // say which it was.
  if (id && isRewardsEligible) {
    logger.info(`${reward.name} deeplink succeeded`);
    return reward.screenOf(id);
  }
  logger.warn(`${reward.name} deeplink failed and went to default path`);
  return BALANCE_PATH_DEFAULT;
}

/**
 * URLSearchParams drops a leading question mark, so a group of ?id=42 and one of id=42 both give
 * 42. No match gives an empty query, and an empty id becomes undefined, so callers can simply test
 * for truth.
 */
export const getDeepLinkIdParameter = (path: string, pattern: RegExp): string | undefined =>
  new URLSearchParams(pattern.exec(path)?.[1]).get('id') || undefined;
