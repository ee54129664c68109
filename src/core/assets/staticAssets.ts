import { baseLogger } from '@/core/logger/baseLogger';
import { config } from '@/core/settings/config';
import { ASSET_REGISTRY, type AssetGroup, type AssetName } from './assetRegistry';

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
