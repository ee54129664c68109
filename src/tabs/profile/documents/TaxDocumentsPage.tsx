import { useHeaderHeight } from '@react-navigation/elements';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TaxDocument } from '@/domain/documents/endpoints';
import type { DocumentsQuery } from './DocumentsQuery';
import { TaxDocumentsSkeleton } from './TaxDocumentsSkeleton';
import { TaxYears } from './TaxYears';
import './strings';

interface TaxDocumentsPageProps {
  query: DocumentsQuery<TaxDocument>;
  testID: string;
}

/** One product's papers for the tax return. */
export const TaxDocumentsPage = ({ query, testID }: TaxDocumentsPageProps) => (
  <ScrollLayout headerHeight={useHeaderHeight()} testID={testID}>
    <Content query={query} testID={testID} />
  </ScrollLayout>
);

function Content({ query, testID }: TaxDocumentsPageProps) {
  const { data: documents, isFetching, isError, refetch } = query;
  if (!documents && isFetching) return <TaxDocumentsSkeleton testID={testID} />;
  if (!documents && isError) {
    return (
      <LoadFailedCard
        title={templateTs1('taxDocumentsFailed')}
        onRetry={refetch}
        testID={`${testID}-failed`}
      />
    );
  }
  return <TaxYears documents={documents ?? []} testID={testID} />;
}
