import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ShortcutRow } from '@/components/ShortcutRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferCountry } from '@/domain/globalTransfer/endpoints';
import {
  useGetGlobalTransferCountriesQuery,
  useGetGlobalTransferShortcutsQuery,
} from '@/domain/globalTransfer/globalTransferApi';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { CountrySearchBar, findByName } from './CountrySearchBar';
import { Flag } from './Flag';
import { PlaceList } from './PlaceList';
import { makeGlobalTransferShortcutsItems } from './shortcuts';
import { useStartTransfer } from './useStartTransfer';
import '../strings';

const TEST_ID = 'global-transfer-country-select-screen';
const NONE: [] = [];

/** Where the money goes: to somebody who got some before, or to any country. */
export function GlobalTransferCountrySelectScreen() {
  const userId = useAppSelector(selectUserId);
  const [search, setSearch] = useState('');
  const { data, isError, isFetching, refetch } = useGetGlobalTransferCountriesQuery({ userId });
  const shortcuts = useGetGlobalTransferShortcutsQuery({ userId });
  const start = useStartTransfer();
  const inDoubt = usePaymentInDoubt({ to: 'abroad' });

  const countries = data?.countries ?? NONE;
  const items = makeGlobalTransferShortcutsItems(shortcuts.data?.shortcuts ?? NONE, countries);
  const isSearching = search.trim() !== '';
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      keyboardShouldPersistTaps="handled"
      testID={TEST_ID}
    >
      <PageTitle
        title={templateTs1('globalTransferCountrySelectTitle')}
        subtitle={inDoubt ?? templateTs1('globalTransferCountrySelectSubtitle')}
        testID={`${TEST_ID}-header`}
      />
      <CountrySearchBar
        placeholder={templateTs1('globalTransferCountrySearchPlaceholder')}
        onChangeText={setSearch}
        testId={`${TEST_ID}-search`}
      />
      {items.length > 0 && !isSearching ? (
        <Box marginTop="m">
          <SectionTitle size="tiny" title={templateTs1('globalTransferShortcutsTitle')} />
          <ShortcutRow
            items={items}
            onPress={(index) => items[index] && start(items[index].country, items[index].known)}
            analytics={['GlobalTransferShortcut']}
            testID="global-transfer-shortcuts"
          />
        </Box>
      ) : null}
      {isSearching ? null : (
        <CommonCountries
          countries={countries.filter(({ is_popular }) => is_popular)}
          onCountryPress={start}
        />
      )}
      <Box marginVertical="m">
        {data ? (
          <>
            <SectionTitle size="tiny" title={templateTs1('globalTransferAllCountriesTitle')} />
            <PlaceList
              places={findByName(countries, search)}
              renderPicture={(country) => (
                <Flag {...country} testID={`${TEST_ID}-${country.code}-country-flag`} />
              )}
              onPress={start}
              analytics={['GlobalTransferCountryCell']}
              testID={TEST_ID}
            />
          </>
        ) : null}
        {isError && !isFetching && !data ? (
          <LoadFailedCard
            title={templateTs1('globalTransferCountriesFailedTitle')}
            onRetry={refetch}
            testID={`${TEST_ID}-load-failed`}
          />
        ) : null}
        {isFetching && !data ? <TransactionDetailsListSkeleton /> : null}
      </Box>
    </ScrollLayout>
  );
}

interface CommonCountriesProps {
  countries: GlobalTransferCountry[];
  onCountryPress: (country: GlobalTransferCountry) => void;
}

/** The countries that most customers send to, in one row. */
function CommonCountries({ countries, onCountryPress }: CommonCountriesProps) {
  if (countries.length === 0) return null;
  return (
    <Box marginTop="m">
      <SectionTitle size="tiny" title={templateTs1('globalTransferPopularTitle')} />
      <Card testID="global-transfer-most-popular-countries">
        <Box flexDirection="row" justifyContent="space-between" padding="s">
          {countries.map((country) => (
            <PressableContainer
              key={country.code}
              flex={1}
              alignItems="center"
              gap="xs"
              accessibilityLabel={country.name}
              onPress={() => onCountryPress(country)}
              analytics={['GlobalTransferCountryFlag']}
              testID={`global-transfer-most-popular-country-cell-${country.code}`}
            >
              <Flag {...country} size="mxl" testID={`${country.code}-common-country-flag`} />
              <Text variant="title-xs-bold" textAlign="center" numberOfLines={2}>
                {country.name}
              </Text>
            </PressableContainer>
          ))}
        </Box>
      </Card>
    </Box>
  );
}
