import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { type FoundPlace, injectedGooglePlacesApi } from '@/core/forms/addressEntry/placesApi';
import { baseLogger } from '@/core/logger/baseLogger';
import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { type Coordinates, selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { isWeb } from '@/platform/os';

const logger = baseLogger.extend('LocationBasedRewards');

/** A reward is announced by a notification, which the device must be ready for. */
export function useCanUserViewLocationBasedRewards(): boolean {
  const isOn = useBooleanFlag('use-can-view-location-based-rewards') === true;
  const canNotify = useBooleanFlag('local-notifications-enabled') === true;
  return isOn && canNotify;
}

export type LocationBasedRewardRequest = {
  userCoordinates: Coordinates;
  /** Kinds of places as the maps service names them, the most wanted first. */
  merchantCategories: string[];
  /** Metres. */
  range: number;
};

export type LocationBasedRewardResult =
  { success: true; merchantName: string } | { success: false; error: string };

const refuse = (error: string) => ({ success: false, error }) as const;
const NOBODY_NEAR = refuse('No eligible merchants found in your area');

/** The last search that found someone. */
type NearbySearchLastQuery = { lastQueryTime?: number; merchantName: string };

/** Finds a merchant nearby that a reward can be built around, and keeps to that one for a day. */
export async function createLocationBasedReward(
  request: LocationBasedRewardRequest,
): Promise<LocationBasedRewardResult> {
  const { userCoordinates, merchantCategories: categories, range } = request;
  const userId = selectUserId(vantuStore.store.getState());
  if (!userId) return refuse('No user ID available for daily limit tracking');
  if (isWeb()) return refuse('Location-based rewards not available on web');
  const key = `${userId}:NEARBY_SEARCH_LAST_QUERY`;
  try {
    const known = readLastQuery(await getItemFromAsyncStorage(key));
    if (known?.lastQueryTime && known.lastQueryTime > Date.now() - DAY_IN_MS) {
      logger.info('Daily limit reached, using cached merchant name');
      return { success: true, merchantName: known.merchantName };
    }
    // Where the customer is stays out of the log, and so do the merchants there.
    logger.info('Creating location-based reward', { categories, range });
    const places = await findNearbyPlaces(userCoordinates, categories, range);
    if (!places?.length) {
      logger.info('No nearby places found for categories', { categories });
      return NOBODY_NEAR;
    }
    const place = places.find(
      (each) =>
        isValidPlaceForCategory(each, categories) &&
        calculateDistance(userCoordinates, each.geometry.location) <= range + TOLERANCE_IN_METRES,
    );
    if (!place) {
      logger.info('No eligible places found after filtering');
      return NOBODY_NEAR;
    }
    const found: NearbySearchLastQuery = { lastQueryTime: Date.now(), merchantName: place.name };
    await setItemInAsyncStorage(key, JSON.stringify(found));
    logger.info('Location-based reward created successfully', { category: categories });
    return { success: true, merchantName: place.name };
  } catch (error) {
    logger.error('Failed to create location-based reward', { error });
    return refuse('Failed to create location-based reward');
  }
}

function readLastQuery(text: string | null): NearbySearchLastQuery | undefined {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    logger.error('Error parsing cached data', { error });
    return undefined;
  }
}

/** The places of the first kind that there are any of; nothing once the maps service refuses to answer. */
async function findNearbyPlaces(
  location: Coordinates,
  categories: string[],
  radius: number,
): Promise<FoundPlace[] | undefined> {
  const { findPlace } = injectedGooglePlacesApi.endpoints;
  for (const category of categories) {
    const search = findPlace.initiate({ input: category, location, radius }, { subscribe: false });
    const { data, error } = await vantuStore.store.dispatch(search);
    if (error) {
      logger.error('Fetch error for Find Place API', { error, category });
      return undefined;
    }
    if (data?.status === 'OK' && data.candidates.length > 0) {
      logger.info(`Found ${data.candidates.length} places for category: ${category}`);
      return data.candidates;
    }
    if (data?.status === 'OVER_QUERY_LIMIT' || data?.status === 'REQUEST_DENIED') {
      logger.error(`Google Places API error: ${data.status}`, { category });
      return undefined;
    }
    logger.info(`No places found for category: ${category}, trying next category...`);
  }
  logger.info('No places found for any category');
  return undefined;
}

const FEWEST_RATINGS = 50;

/** A place of a wanted kind that is in business, known to many and, as far as one can tell, open. */
function isValidPlaceForCategory(place: FoundPlace, categories: string[]): boolean {
  const { types, business_status, user_ratings_total = 0 } = place;
  const isOpen = place.opening_hours?.open_now;
  const fault =
    (!types.some((type) => categories.includes(type)) &&
      'Place does not have any requested categories in types') ||
    (business_status !== 'OPERATIONAL' && 'Place is not operational') ||
    (user_ratings_total < FEWEST_RATINGS && 'Place does not have sufficient reviews') ||
    (isOpen === false && 'Place is currently closed');
  logger.info(fault || 'Place passed all validation criteria', {
    placeTypes: types,
    businessStatus: business_status,
    userRatingsTotal: user_ratings_total,
    isOpen: isOpen ?? 'unknown',
  });
  return !fault;
}

const TOLERANCE_IN_METRES = 800;
const EARTH_RADIUS_IN_METRES = 6_371_000;

/** Along the earth's surface, in metres. */
export function calculateDistance(
  from: Coordinates,
  to: FoundPlace['geometry']['location'],
): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const halfSine = (one: number, other: number) => Math.sin(radians(other - one) / 2) ** 2;
  const chord =
    halfSine(from.latitude, to.lat) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.lat)) * halfSine(from.longitude, to.lng);
  return EARTH_RADIUS_IN_METRES * 2 * Math.atan2(Math.sqrt(chord), Math.sqrt(1 - chord));
}
