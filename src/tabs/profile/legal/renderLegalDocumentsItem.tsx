import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';

export type LegalDocument = {
  key: string;
  displayName: string;
  onPress: () => void;
};

type Row = LegalDocument & { showBorder: boolean };

export const renderLegalDocumentsItem = ({ key, displayName, onPress, showBorder }: Row) => (
  <SmallCell
    key={key}
    leftColumnPrimaryLabel={displayName}
    multilinePrimaryLabel
    onPress={onPress}
    analytics={['LegalDocument', { document: key }]}
    borderBottom={showBorder}
    testID={`${key}-cell`}
  />
);
