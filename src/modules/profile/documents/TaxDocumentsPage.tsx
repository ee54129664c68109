/*
 * Lays out tax documents as one titled block per year. `convertTaxDocumentsToYearSections` groups
 * the documents, and `YearCard` picks the card that fits what the year holds. While loading, the
 * skeleton takes the place of the blocks inside the same scroll layout.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { convertTaxDocumentsToYearSections } from './convertTaxDocumentsToYearSections';
import type { TaxDocument } from './endpoints';
import { TaxDocumentCard, TaxDocumentEmptyCard, TaxDocumentUpcomingCard } from './TaxDocumentCards';
import { TaxDocumentsSkeleton } from './TaxDocumentsSkeleton';
import { isDocumentsItem, isUpcomingItem, type TaxYearItem } from './taxYearSections';
import './strings';

interface TaxDocumentsPageProps {
  documents?: TaxDocument[];
  isLoading: boolean;
  testID: string;
}

/** One product's papers for the tax return, by year. */
export function TaxDocumentsPage({ documents = [], isLoading, testID }: TaxDocumentsPageProps) {
  // The header hook is called inline but outside the loading condition, so it runs on each render.
  // From each section only the first entry of `data` is drawn, and its `id` serves as both key and
  // test ID.
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID={testID}>
      {isLoading ? (
        <TaxDocumentsSkeleton testID={testID} />
      ) : (
        convertTaxDocumentsToYearSections(documents).map(({ title, data: [item] }) => (
          <Box key={item.id} testID={`${testID}-${item.id}`}>
            <SectionTitle size="tiny" title={title} />
            <YearCard item={item} />
            <Spacer vertical="m" />
          </Box>
        ))
      )}
    </ScrollLayout>
  );
}

/**
 * The guards narrow the item's type, which is what makes `docs` and `date` readable; an item that
 * passes neither gets the empty card.
 */
function YearCard({ item }: { item: TaxYearItem }) {
  if (isDocumentsItem(item)) return <TaxDocumentCard docs={item.docs} />;
  if (isUpcomingItem(item)) return <TaxDocumentUpcomingCard date={item.date} />;
  return <TaxDocumentEmptyCard />;
}
