/*
 * Shows a merchant's name and address under a small map. The point-of-sale address is turned into
 * text lines, which serve twice: joined into the geocoding query, and as the text in the cell. The
 * query's state then picks the outcome: a skeleton while an answer is on its way, the card once
 * there are coordinates, and nothing otherwise.
 */
import type { BoxProps } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { toAddressTextArray } from '@/core/forms/address/formatAddress';
import { firstPlaceOf, useGeocodeAddressQuery } from '@/core/forms/addressEntry/placesApi';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import type { PosGeo } from '@/domain/transactions/transactionDetails';
import { MAP_HEIGHT, MiniMap } from '../map/MiniMap';

type SkeletonProps = Pick<BoxProps, 'marginBottom'>;

type MerchantDetailsProps = SkeletonProps & {
  /**
   * Must be passed, but may be undefined, as for a purchase that has no address.
   */
  posGeo: PosGeo | undefined;
  merchantName: string;
  skeleton?: boolean;
};

/** The shop where a card was used, on a map; nothing for a purchase without a place that is known. */
export function MerchantDetails(props: MerchantDetailsProps) {
  const { posGeo, merchantName, skeleton, marginBottom = 'l' } = props;
  const lines = addressLinesOf(posGeo);
  const { coordinates, isLoading } = usePosCoordinates(lines);
  // Comes before the check for coordinates, so that a lookup on its way shows the skeleton and not
  // a gap.
  if (skeleton || isLoading) return <MerchantDetailsSkeleton marginBottom={marginBottom} />;
  // Covers an address with no lines, one that was not found and a lookup that failed: all of them
  // end without coordinates.
  if (!coordinates) return null;
  return (
    <Card marginBottom={marginBottom} testID="merchant-details-card">
      <MiniMap coordinates={coordinates} />
      <SmallCell
        leftColumnPrimaryLabel={merchantName}
        leftColumnSecondaryLabel={lines.join('\n')}
        multilinePrimaryLabel
        multilineSecondaryLabel
        chevron={false}
        testID="merchant-details-cell"
      />
    </Card>
  );
}

/**
 * Missing parts become empty strings, except the country, which may stay undefined.
 */
const addressLinesOf = (posGeo?: PosGeo) =>
  toAddressTextArray({
    addressLine1: posGeo?.address1 ?? '',
    city: posGeo?.city ?? '',
    state: posGeo?.state ?? '',
    postalCode: posGeo?.postal_code ?? '',
    country: posGeo?.country,
  });

/** Where an address lies. Only its own answer counts, so that no shop is shown on the map of another. */
function usePosCoordinates(lines: string[]) {
  // currentData is empty as soon as the address changes, whereas data would still hold the former
  // answer. isFetching fits with it, as isLoading is true only for the very first load. Without
  // lines no request is made, and the hook reports neither coordinates nor loading.
  const { currentData, isFetching } = useGeocodeAddressQuery(
    { address: lines.join() },
    { skip: lines.length === 0 },
  );
  // May be undefined, which the check below passes on as missing coordinates. The map wants
  // latitude and longitude where the place has lat and lng.
  const place = firstPlaceOf(currentData);
  return {
    coordinates: place && { latitude: place.lat, longitude: place.lng },
    isLoading: isFetching,
  };
}

/**
 * The placeholder uses the map's own height, so the card changes little in size when the map
 * arrives. The time tracking hook sits here and so runs only where the skeleton is drawn.
 */
function MerchantDetailsSkeleton({ marginBottom }: SkeletonProps) {
  useComponentTimeTracking({ key: 'Merchant Details' });
  return (
    <Card marginBottom={marginBottom} testID="merchant-details-card-skeleton">
      <Spacer vertical="s" />
      <Skeleton height={MAP_HEIGHT} borderRadius={4} />
      <SkeletonCellTemplate
        leftColumnLabels={['Primary', 'Secondary', 'Tertiary']}
        testID="merchant-details-cell-skeleton"
      />
    </Card>
  );
}
