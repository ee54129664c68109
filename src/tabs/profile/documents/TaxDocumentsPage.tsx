import { useRoute } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { Reading } from '@/core/api/reading';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { Loaded } from '@/core/layout/Loaded';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetTaxDocumentsQuery } from '@/domain/documents/documentsApi';
import type { TaxDocument } from '@/domain/documents/endpoints';
import { useGetInvestTaxDocumentsQuery } from '@/domain/invest/investApi';
import {
  convertTaxDocumentsToYearSections,
  isDocumentsItem,
  isUpcomingItem,
  type TaxYearItem,
} from './taxYearSections';
import './strings';

interface TaxDocumentsPageProps {
  query: Reading<TaxDocument[]>;
  testID: string;
}

/** One product's papers for the tax return. */
export const TaxDocumentsPage = ({ query, testID }: TaxDocumentsPageProps) => (
  <ScrollLayout testID={testID}>
    <Loaded
      query={query}
      skeleton={<TaxDocumentsSkeleton testID={testID} />}
      failedTitle={templateTs1('taxDocumentsFailed')}
      failedTestID={`${testID}-failed`}
    >
      {(documents) => <TaxYears documents={documents} testID={testID} />}
    </Loaded>
  </ScrollLayout>
);

const TaxDocumentsSkeleton = ({ testID }: { testID: string }) => (
  <>
    <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton-1`} />
    <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton-2`} />
  </>
);

interface TaxYearsProps {
  documents: TaxDocument[];
  testID: string;
}

const TaxYears = ({ documents, testID }: TaxYearsProps) =>
  convertTaxDocumentsToYearSections(documents).map(({ title, data: [item] }) => (
    <Box key={item.id} testID={`${testID}-${item.id}`}>
      <SectionTitle size="tiny" title={title} />
      <YearCard item={item} />
      <Spacer vertical="m" />
    </Box>
  ));

function YearCard({ item }: { item: TaxYearItem }) {
  if (isDocumentsItem(item)) return <TaxDocumentCard docs={item.docs} />;
  if (isUpcomingItem(item)) return <TaxDocumentUpcomingCard date={item.date} />;
  return <TaxDocumentEmptyCard />;
}

const TaxDocumentEmptyCard = () => (
  <Card marginBottom="none">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('taxDocumentsNoTaxDocumentsAvailableText')}
      chevron={false}
    />
  </Card>
);

const TaxDocumentUpcomingCard = ({ date }: { date: string }) => (
  <Card marginBottom="none">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('taxDocumentsNoTaxDocumentsAvailableText')}
      leftColumnSecondaryLabel={templateTs1('taxDocumentsTaxDocumentsAvailableByText', { date })}
      multilineSecondaryLabel
      chevron={false}
    />
  </Card>
);

const TaxDocumentCard = ({ docs }: { docs: TaxDocument[] }) => (
  <Card marginBottom="none">
    {docs.map(({ document_id, document_type, url }, index) => (
      <SmallCell
        key={document_id}
        leftColumnPrimaryLabel={document_type}
        multilinePrimaryLabel
        onPress={() => openUrlInBrowser(url)}
        analytics={['TaxDocument']}
        borderBottom={index < docs.length - 1}
        testID={`tax-document-${document_id}`}
      />
    ))}
  </Card>
);

export function TaxDocumentsScreen() {
  useScreenFocusTimer(useRoute().name);
  const userId = useAppSelector(selectUserId);
  const query = useGetTaxDocumentsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return <TaxDocumentsPage query={query} testID="tax-documents" />;
}

export function InvestTaxDocumentsScreen() {
  useScreenFocusTimer(useRoute().name);
  const account_id = useAppSelector(selectInvestEnrollmentId);
  const query = useGetInvestTaxDocumentsQuery(account_id ? { account_id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return <TaxDocumentsPage query={query} testID="invest-tax-documents" />;
}
