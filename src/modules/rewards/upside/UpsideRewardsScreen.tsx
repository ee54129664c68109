/*
 * Lists cash-back offers around a centre, on a map and in rows beneath it, and opens a sheet for
 * the row that is pressed. The centre is the customer's own position until the map is moved or a
 * search finds a place; both write the same state, which from then on wins over the position. The
 * map takes that state at once, while the offers are asked for with a debounced copy, so that
 * dragging doesn't start a request at each step. The category narrows the offers on the device,
 * for markers and rows alike.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useWindow } from 'vantu-ui/hooks/useWindow';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { OffersMap } from '@/components/map/OffersMap';
import { useGeocodeLocation } from '@/core/forms/addressEntry/placesApi';
import { useDebounceState } from '@/core/hooks/debounce';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { baseLogger } from '@/core/logger/baseLogger';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useSayFound } from '@/core/search/useSayFound';
import { useAppSelector } from '@/core/store/hooks';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserGlobalBoost, useUserCampaigns } from '@/domain/points/pointsApi';
import type { UpsideOffer } from '@/domain/rewards/endpoints';
import { useUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { cleanseLocationSearch, getUpsideDiscountOffer } from '@/domain/rewards/upsidePrices';
import { useGetGeoLocation } from '@/domain/rewards/useGetGeoLocation';
import { RewardsMerchantIcon } from '../offers/RewardsMerchantIcon';
import '../strings';
import { markerOf } from './markerOf';
import { proximityText } from './UpsideOfferDetails';
import { UpsideOfferSheet } from './UpsideOfferSheet';
import { ActiveMark } from './UpsideRewardsShowcase';

const REGION_CHANGE_DEBOUNCE_MS = 500;
const MAP_HEIGHT = 260;
const SMALL_MAP_HEIGHT = 140;
/** In a lower window, what stands above the list leaves it no room for two rows. */
const LEAST_HEIGHT = 600;
const MAP_DELTA = 0.12;

/**
 * Each key serves as the state value and as the text of its pill, and the pills stand in this
 * order. The values are what offer_category is compared with; undefined stands for no filter.
 */
const CATEGORIES = {
  All: undefined,
  Gas: 'GAS',
  Restaurants: 'RESTAURANT',
  Convenience: 'CONVENIENCE_STORE',
} as const;
type Category = keyof typeof CATEGORIES;

/** Cash back around the customer, or around a place they look at. */
export function UpsideRewardsScreen() {
  useScreenFocusTimer('UpsideRewardsScreen');
  const position = useGetGeoLocation({ isMainThing: true });
  // Brings the boost that the offers are worth more by.
  useUserCampaigns();
  const [lookedAt, setLookedAt] = useState<Coordinates>();
  const [category, setCategory] = useState<Category>('All');
  // Stays set after the sheet closes, since closing doesn't touch it. The next press on a row
  // replaces it.
  const [offerId, setOfferId] = useState<string>();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const center = lookedAt ?? position.coordinates;
  // Only the looked-at place is delayed, so the first offers can be asked for as soon as the
  // position is known. For about 500 ms after a move the map is already at the new centre while
  // the rows still belong to the old one.
  const near =
    useDebounceState(lookedAt, { msDelay: REGION_CHANGE_DEBOUNCE_MS }) ?? position.coordinates;
  const { currentData, isError } = useUpsideOffers(near);
  const wanted = CATEGORIES[category];
  // Stays undefined while there is no data, which is not the same as an empty list: the first
  // leads to the skeleton, the second to the message that none were found. With Gas picked, wanted
  // is 'GAS' and only equal categories pass; with All it is undefined and the first half of the
  // test lets each offer through.
  const offers = currentData?.filter(({ offer_category }) => !wanted || offer_category === wanted);
  // The second argument changes with the category or the place even if the same ids are found
  // again. Before any move it is '["All",null]', as JSON writes undefined in an array as null.
  useSayFound(
    offers?.map(({ offer_id }) => offer_id),
    JSON.stringify([category, lookedAt]),
  );
  // The list has no room below the map there, and scrolls with it.
  const isLow = useWindow(({ height }) => height < LEAST_HEIGHT);
  // At a height of 599 the rows sit in a plain box and the page scrolls as a whole; at 600 they
  // get a scroll view of their own that fills the space left under the filters.
  const List = isLow ? Box : ScrollView;
  // Below the filters the first case that holds is drawn: a failure with no data to show, then no
  // position and none being looked for, then the offers, and last the skeleton. The order matters,
  // since a failure would otherwise look like endless loading, and data already there is kept on
  // screen in spite of an error.
  return (
    <>
      <ScrollLayout
        withoutGutter
        bounces={false}
        keyboardShouldPersistTaps="handled"
        testID="upside-rewards-screen"
      >
        {center ? (
          <OffersMap
            coordinates={center}
            coordinateDelta={MAP_DELTA}
            height={isLow ? SMALL_MAP_HEIGHT : MAP_HEIGHT}
            markers={offers?.map(markerOf) ?? []}
            userLocation={position.coordinates}
            onMove={setLookedAt}
            testID="upside-rewards-map"
          />
        ) : null}
        <Box padding="gutter" paddingBottom="xs">
          <LocationSearchBar onFound={setLookedAt} />
        </Box>
        <FilterScrubber category={category} onPress={setCategory} />
        <Box flexGrow={1}>
          <List
            // Phones would make the page as long as the list, and the map scroll away.
            style={isLow ? undefined : StyleSheet.absoluteFill}
            tabIndex={isLow ? undefined : 0}
            testID="upside-offers"
          >
            <Box paddingHorizontal="gutter" paddingBottom="l">
              {isError && !currentData ? (
                <LoadFailedCard
                  title={templateTs1('upsideRewardsFailedTitle')}
                  testID="upside-offers-failed"
                />
              ) : !near && !position.isLooking ? (
                <Message text={templateTs1('upsideRewardsNoPosition')} />
              ) : offers ? (
                <RewardUpsideOffers
                  offers={offers}
                  onPress={(id) => {
                    // One sheet serves all rows, so the id has to be chosen along with opening it.
                    setOfferId(id);
                    openSheet();
                  }}
                />
              ) : (
                <UpsideOfferSheetSkeleton />
              )}
            </Box>
          </List>
        </Box>
      </ScrollLayout>
      <UpsideOfferSheet
        actionSheetRef={actionSheetRef}
        offerId={offerId}
        near={near}
        closeSheet={closeSheet}
      />
    </>
  );
}

const logger = baseLogger.extend('Location Geocoder');
const CLEAR_AFTER_MS = 100;

/** Leads the map to a place that the customer names. */
function LocationSearchBar({ onFound }: { onFound: (place: Coordinates) => void }) {
  const [text, setText] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  // Text for the customer, not the error itself; undefined draws nothing under the field.
  const [error, setError] = useState<string>();
  const [getGeoLocation] = useGeocodeLocation();

  // Looks up one place. A hit goes to the parent, which moves the map and the offers; a miss and a
  // failure each leave their own message under the field.
  const search = async (place: string) => {
    // Blank input such as two spaces ends here, before any state changes, so an earlier message
    // stays.
    if (!place.trim()) return;
    // The lookup works with its own argument, so emptying the field doesn't disturb it. The timer
    // doesn't wait for the answer: the typed text goes after 100 ms even if the place is not
    // found.
    setTimeout(() => setText(''), CLEAR_AFTER_MS);
    setIsSearching(true);
    setError(undefined);
    try {
      const found = await getGeoLocation(place);
      if (found) onFound({ latitude: found.lat, longitude: found.lng });
      else setError(templateTs1('upsideRewardsPlaceNotFound'));
    } catch (cause) {
      // The cause goes to the log only; the customer reads a general text.
      logger.error('Unable to find a place', { error: cause });
      setError(templateTs1('upsideRewardsPlaceFailed'));
    }
    // Reached after a hit, a miss and a failure alike, because the catch above doesn't throw
    // again. Otherwise the search bar would go on showing that it is loading.
    setIsSearching(false);
  };
  return (
    <>
      <SearchBar
        value={text}
        onChangeText={(typed) => setText(cleanseLocationSearch(typed))}
        onSubmitEditing={() => void search(text)}
        withClearInput
        onClearPress={() => setText('')}
        isSearchLoading={isSearching}
        placeholder={templateTs1('upsideRewardsSearchPlaceholder')}
        accessibilityLabel={templateTs1('uspideRewardsSearchBarAccessibilityLabel')}
        searchBarBackgroundColor="backgroundTertiary"
        analytics={['UpsideLocationSearch']}
        testID="location-search-bar"
      />
      {error ? (
        <Text variant="title-xs-regular" color="contentSecondary" marginTop="xs" aria-live="polite">
          {error}
        </Text>
      ) : null}
    </>
  );
}

type FilterScrubberProps = { category: Category; onPress: (category: Category) => void };

/**
 * A row of pills that scrolls sideways. Growing and shrinking are both turned off because a
 * ScrollView does both by default and would take height from the list, or lose its own. The cast
 * is needed since Object.keys is typed as plain strings.
 */
function FilterScrubber({ category, onPress }: FilterScrubberProps) {
  const { spacing } = useDesignTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{ paddingHorizontal: spacing.m, paddingVertical: 4, gap: spacing.xs }}
    >
      {(Object.keys(CATEGORIES) as Category[]).map((text) => (
        <Pill
          key={text}
          text={text}
          isActive={text === category}
          onPress={() => onPress(text)}
          analytics={['RewardsUpsideCategoryFilter', { category: text }]}
          testID={`upside-category-filter-${text}`}
        />
      ))}
    </ScrollView>
  );
}

type RewardUpsideOffersProps = { offers: UpsideOffer[]; onPress: (offerId: string) => void };

/**
 * An empty list here means that the request worked but nothing is left after the filter. Each row
 * but the last has a line below it: with three offers, the one at index 2 goes without.
 */
const RewardUpsideOffers = ({ offers, onPress }: RewardUpsideOffersProps) =>
  offers.length === 0 ? (
    <Message text={templateTs1('upsideRewardsNoOffersFound')} />
  ) : (
    offers.map((offer, index) => (
      <UpsideOfferCell
        key={offer.offer_id}
        offer={offer}
        isLast={index === offers.length - 1}
        onPress={() => onPress(offer.offer_id)}
      />
    ))
  );

/**
 * Used both for a missing position and for an empty result, so the test id alone doesn't tell the
 * two apart.
 */
const Message = ({ text }: { text: string }) => (
  <Text
    variant="title-xs-regular"
    color="contentSecondary"
    textAlign="center"
    marginTop="l"
    testID="upside-offers-not-found"
  >
    {text}
  </Text>
);

type UpsideOfferCellProps = { offer: UpsideOffer; isLast: boolean; onPress: () => void };

/**
 * The discount text depends on the customer's boost, so the row draws again when that changes in
 * the store. The right side holds either the mark of an active offer or the distance, not both.
 */
function UpsideOfferCell({ offer, isLast, onPress }: UpsideOfferCellProps) {
  const { merchant_name: merchant, merchant_logo_url } = offer;
  const boost = useAppSelector(selectUserGlobalBoost);
  return (
    <SmallCell
      LeftmostColumn={
        <RewardsMerchantIcon merchant={merchant} merchantLogo={merchant_logo_url} size="sxl" />
      }
      leftColumnPrimaryLabel={merchant}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={getUpsideDiscountOffer(offer.discounts, boost)}
      rightColumnPrimaryLabel={offer.isActive ? undefined : proximityText(offer)}
      RightColumnPrimary={offer.isActive ? <ActiveMark /> : undefined}
      borderBottom={!isLast}
      onPress={onPress}
      analytics={['UpsideOfferCell', { merchant }]}
      testID={`upside-offer-cell-${merchant}`}
    />
  );
}

/**
 * The number of rows is fixed and says nothing about how many offers will come.
 */
const UpsideOfferSheetSkeleton = () =>
  [1, 2, 3].map((number) => (
    <SkeletonCellTemplate
      key={number}
      leftColumnLabels={['Primary', 'Secondary']}
      testID={`upside-offer-cell-${number}-skeleton`}
    />
  ));
