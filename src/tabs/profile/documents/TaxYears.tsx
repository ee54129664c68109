import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { TaxDocument } from '@/domain/documents/endpoints';
import { convertTaxDocumentsToYearSections } from './convertTaxDocumentsToYearSections';
import { TaxDocumentCard, TaxDocumentEmptyCard, TaxDocumentUpcomingCard } from './TaxDocumentCards';
import { isDocumentsItem, isUpcomingItem, type TaxYearItem } from './taxYearSections';

interface TaxYearsProps {
  documents: TaxDocument[];
  testID: string;
}

export const TaxYears = ({ documents, testID }: TaxYearsProps) =>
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
