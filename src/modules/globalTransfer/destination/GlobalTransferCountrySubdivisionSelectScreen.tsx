import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { CountrySearchBar } from '@/components/places/CountrySearchBar';
import { PlaceList } from '@/components/places/PlaceList';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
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
  const { data, isFetching, refetch } = useGetGlobalTransferCountriesMetadataQuery({
    countryCode: destination.code,
  });
  const openQuote = useOpenQuote();
  useTransferHeader(destination);
  return (
    <QuestionPage
      title={templateTs1('globalTransferSubdivisionSelectTitle', { countryName: destination.name })}
      testID={TEST_ID}
    >
      {data?.subdivisions ? (
        <>
          <CountrySearchBar
            placeholder={templateTs1('globalTransferSubdivisionSearchPlaceholder')}
            onChangeText={setSearch}
            testId={`${TEST_ID}-search`}
          />
          <PlaceList
            places={data.subdivisions}
            search={search}
            onPress={(subdivision) =>
              openQuote({ ...start, destination: { ...destination, subdivision } })
            }
            analytics={['GlobalTransferSubdivisionCell']}
            testID={TEST_ID}
          />
        </>
      ) : null}
      {isFetching && !data ? <TransactionDetailsListSkeleton /> : null}
      {!isFetching && !data?.subdivisions ? (
        <LoadFailedCard
          title={templateTs1('globalTransferSubdivisionsFailedTitle')}
          onRetry={refetch}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : null}
    </QuestionPage>
  );
}
