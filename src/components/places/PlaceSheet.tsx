import { type ReactNode, type RefObject, useState } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useCountrySelectActionSheetDimensions } from '@/core/layout/useCountrySelectActionSheetDimensions';
import { CountrySearchBar } from './CountrySearchBar';
import { PlaceList } from './PlaceList';

interface PlaceSheetProps<Place> {
  title?: string;
  placeholder?: string;
  places: Place[];
  renderPicture?: (place: Place) => ReactNode;
  onChoose: (place: Place) => void;
  actionSheetRef: RefObject<SheetHandle | null>;
  analytics: AnalyticsPair;
  product?: ProductName;
  testID: string;
}

/** Chooses a country, or a part of one, without leaving the page. */
export function PlaceSheet<Place extends { code: string; name: string }>(
  props: PlaceSheetProps<Place>,
) {
  const {
    title,
    placeholder = '',
    places,
    actionSheetRef,
    analytics,
    testID,
    product,
    renderPicture,
    onChoose,
  } = props;
  const { snapPoints } = useCountrySelectActionSheetDimensions();
  const [search, setSearch] = useState('');
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={snapPoints}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      onDismiss={() => setSearch('')}
      analytics={analytics}
      testID={testID}
    >
      <ActionSheetScrollLayout keyboardShouldPersistTaps="handled" testID={`${testID}-layout`}>
        <CountrySearchBar
          placeholder={placeholder}
          onChangeText={setSearch}
          product={product}
          testId={`${testID}-search`}
        />
        <PlaceList
          places={places}
          search={search}
          renderPicture={renderPicture}
          onPress={(place) => {
            onChoose(place);
            actionSheetRef.current?.close();
          }}
          analytics={analytics}
          testID={testID}
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
