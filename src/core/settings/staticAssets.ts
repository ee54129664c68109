import { baseLogger } from '@/core/logger/baseLogger';
import { config } from './config';

/** Images that lie on the web host of the app's links, by the folder they lie in. */
const ASSET_REGISTRY = {
  featured: [
    'featured-1m-point-giveaway',
    'featured-apy',
    'featured-cash-back',
    'featured-claim-cash',
    'featured-credit-builder',
    'featured-credit-card-cash-rewards',
    'featured-credit-card-spend-offer',
    'featured-credit-score',
    'featured-crypto-showcase',
    'featured-direct-deposit-2',
    'featured-direct-deposit',
    'featured-five-percent-grovane',
    'featured-ftux-rewards',
    'featured-gas-rewards',
    'featured-global-transfer',
    'featured-vantu-to-vantu',
    'featured-overdraft',
    'featured-paylater-purchase-power',
    'featured-refer-a-friend',
    'featured-surge',
    'featured-wireless',
  ],
  rewards: [
    'earn-points-at-grovane',
    'earn-points-with-wallet',
    'limited-time-offers',
    'grovane-bag',
    'grovane-percent-offer-cash',
    'grovane-percent-offer-cc',
  ],
  'cash-advance': ['cash-advance-ftux'],
  'vantu-to-vantu': ['vantu-to-vantu-ftux'],
  grovane: ['grovanePlusBag'],
  'invest-ftux-carousel': [
    'alphabet',
    'apple',
    'coca-cola',
    'disney',
    'johnson-and-johnson',
    'mastercard',
    'mc-donalds',
    'meta',
    'microsoft',
    'netflix',
    'nike',
    'nvidia',
    'spotify',
    'starbucks',
    'tesla',
    'uber',
    'grovane',
  ],
  placeholder: ['gray-placeholder'],
} as const;

type AssetGroup = keyof typeof ASSET_REGISTRY;
type AssetName = (typeof ASSET_REGISTRY)[AssetGroup][number];

const PLACEHOLDER: AssetName = 'gray-placeholder';

const logger = baseLogger.extend('assets');
const groupByName = new Map<string, string>(
  Object.entries(ASSET_REGISTRY).flatMap(([group, names]) =>
    names.map((name): [string, string] => [name, group]),
  ),
);

/** The address of an image. Names may come from the back end, so an unknown one gets a placeholder. */
export function getStaticResourceUrl(name: string): string {
  const group = groupByName.get(name);
  if (group) return `https://${config.LINK_HOST}/resources/${group}/${name}.png`;
  logger.error(`Asset "${name}" not found in registry. Returning placeholder asset.`);
  return getStaticResourceUrl(PLACEHOLDER);
}

export const isValidAssetName = (name: string): name is AssetName => groupByName.has(name);

export const getAvailableAssets = (group: AssetGroup): AssetName[] => [...ASSET_REGISTRY[group]];
