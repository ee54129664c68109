import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CountrySearchBar } from '@/components/places/CountrySearchBar';
import { PlaceList } from '@/components/places/PlaceList';
import { ShortcutRow } from '@/components/ShortcutRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { Loaded } from '@/core/layout/Loaded';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectBankingUserIsGlobalTransferOnboardingCompleted,
  selectBankingUserV2,
} from '@/domain/bankingUser/bankingUserSelectors';
import {
  useGetGlobalTransferCountriesQuery,
  useGetGlobalTransferShortcutsQuery,
} from '@/domain/globalTransfer/globalTransferApi';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import type { GlobalTransferNavigation } from '../routes';
import { Flag } from './Flag';
import { makeGlobalTransferShortcutsItems, toShortcut } from './shortcuts';
import { useStartTransfer } from './useStartTransfer';
import '../strings';

const TEST_ID = 'global-transfer-country-select-screen';
const NONE: [] = [];

/** Where the money goes: to somebody who got some before, or to any country. */
export function GlobalTransferCountrySelectScreen() {
  const userId = useAppSelector(selectUserId);
  const [search, setSearch] = useState('');
  const query = useGetGlobalTransferCountriesQuery({ userId });
  const shortcuts = useGetGlobalTransferShortcutsQuery({ userId });
  const start = useStartTransfer();
  const inDoubt = usePaymentInDoubt({ to: 'abroad' });
  useIntroduceNewcomers();

  const countries = query.currentData?.countries ?? NONE;
  const items = makeGlobalTransferShortcutsItems(shortcuts.data?.shortcuts ?? NONE, countries);
  const popular = countries.filter(({ is_popular }) => is_popular);
  const isSearching = search.trim() !== '';
  return (
    <ScrollLayout keyboardShouldPersistTaps="handled" testID={TEST_ID}>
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
      {popular.length > 0 && !isSearching ? (
        <Box marginTop="m">
          <SectionTitle size="tiny" title={templateTs1('globalTransferPopularTitle')} />
          <ShortcutRow
            items={popular.map(toShortcut)}
            onPress={(index) => popular[index] && start(popular[index])}
            analytics={['GlobalTransferCountryFlag']}
            testID="global-transfer-most-popular-countries"
          />
        </Box>
      ) : null}
      <Box marginVertical="m">
        <Loaded
          query={query}
          skeleton={<TransactionDetailsListSkeleton />}
          failedTitle={templateTs1('globalTransferCountriesFailedTitle')}
          failedTestID={`${TEST_ID}-load-failed`}
        >
          {() => (
            <>
              <SectionTitle size="tiny" title={templateTs1('globalTransferAllCountriesTitle')} />
              <PlaceList
                places={countries}
                search={search}
                renderPicture={(country) => (
                  <Flag {...country} testID={`${TEST_ID}-${country.code}-country-flag`} />
                )}
                onPress={start}
                analytics={['GlobalTransferCountryCell']}
                testID={TEST_ID}
              />
            </>
          )}
        </Loaded>
      </Box>
    </ScrollLayout>
  );
}

/** Some ways lead here without asking whether the provider knows the customer. */
function useIntroduceNewcomers() {
  const { replace } = useNavigation<GlobalTransferNavigation>();
  const isUserKnown = useAppSelector(selectBankingUserV2) !== undefined;
  const isOnboarded = useAppSelector(selectBankingUserIsGlobalTransferOnboardingCompleted);
  useLeadOn(isUserKnown && !isOnboarded, () => replace('GlobalTransferFTUXScreen'));
}
