import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TaxDocument } from '@/domain/documents/endpoints';

export const TaxDocumentEmptyCard = () => (
  <Card marginBottom="none">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('taxDocumentsNoTaxDocumentsAvailableText')}
      chevron={false}
    />
  </Card>
);

export const TaxDocumentUpcomingCard = ({ date }: { date: string }) => (
  <Card marginBottom="none">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('taxDocumentsNoTaxDocumentsAvailableText')}
      leftColumnSecondaryLabel={templateTs1('taxDocumentsTaxDocumentsAvailableByText', { date })}
      multilineSecondaryLabel
      chevron={false}
    />
  </Card>
);

export const TaxDocumentCard = ({ docs }: { docs: TaxDocument[] }) => (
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
