import { useHeaderHeight } from '@react-navigation/elements';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { type LegalDocument, renderLegalDocumentsItem } from './renderLegalDocumentsItem';

interface LegalDocumentsListProps {
  documents: LegalDocument[];
  testID: string;
}

export const LegalDocumentsList = ({ documents, testID }: LegalDocumentsListProps) => (
  <ScrollLayout headerHeight={useHeaderHeight()} testID={testID}>
    <Card marginVertical="m">
      {documents.map((document, index) =>
        renderLegalDocumentsItem({ ...document, showBorder: index < documents.length - 1 }),
      )}
    </Card>
  </ScrollLayout>
);
