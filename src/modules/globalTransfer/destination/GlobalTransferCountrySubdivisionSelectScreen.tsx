import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { CountrySearchBar } from '@/components/places/CountrySearchBar';
import { PlaceList } from '@/components/places/PlaceList';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetGlobalTransferCountriesMetadataQuery } from '@/domain/globalTransfer/globalTransferApi';
import type { TransferStart } from '../routes';
import { useTransferHeader } from '../useTransferHeader';
import { useOpenQuote } from './useStartTransfer';
import '../strings';

const TEST_ID = 'global-transfer-subdivision-select-screen';

/** In which state or province of the country the money is paid out. */
export function GlobalTransferCountrySubdivisionSelectScreen({
  route: { params: start },
}: StaticScreenProps<TransferStart>) {
  const { destination } = start;
  const [search, setSearch] = useState('');
  const query = useGetGlobalTransferCountriesMetadataQuery({
    countryCode: destination.code,
  });
  const openQuote = useOpenQuote();
  useTransferHeader(destination);
  return (
    <QuestionPage
      title={templateTs1('globalTransferSubdivisionSelectTitle', { countryName: destination.name })}
      testID={TEST_ID}
    >
      <Loaded
        query={{ ...query, currentData: query.currentData?.subdivisions }}
        skeleton={<TransactionDetailsListSkeleton />}
        failedTitle={templateTs1('globalTransferSubdivisionsFailedTitle')}
        onRetry={query.refetch}
        failedTestID={`${TEST_ID}-load-failed`}
      >
        {(subdivisions) => (
          <>
            <CountrySearchBar
              placeholder={templateTs1('globalTransferSubdivisionSearchPlaceholder')}
              onChangeText={setSearch}
              testId={`${TEST_ID}-search`}
            />
            <PlaceList
              places={subdivisions}
              search={search}
              onPress={(subdivision) =>
                openQuote({ ...start, destination: { ...destination, subdivision } })
              }
              analytics={['GlobalTransferSubdivisionCell']}
              testID={TEST_ID}
            />
          </>
        )}
      </Loaded>
    </QuestionPage>
  );
}
