import { isValidElement, type ReactElement } from 'react';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';
import { Table } from '../table/Table';
import type { TableRow } from '../table/TableRow';
import { LegalText } from './legalForms';
import { type LegalKey, legalText } from './legalText';

interface DisclosureTableProps {
  rows: readonly TableRow[];
  title: LegalKey;
  /** Shows the title in a band, where nothing above the table says it. */
  hasHeader?: boolean;
  testID: string;
}

/** A table of the document. */
export const DisclosureTable = ({ rows, title, hasHeader, testID }: DisclosureTableProps) => (
  <Table
    data={rows}
    {...(hasHeader ? { headerTitle: legalText(title) } : { label: legalText(title) })}
    backgroundColor="backgroundSecondary"
    borderColor="borderSecondary"
    headerBackgroundColor="translucentBackdropLight"
    headerTextColor="contentPrimary"
    emptyTableText={templateTs1('emptyTable')}
    testID={testID}
  />
);

interface RowOptions {
  id: string;
  label: LegalKey;
  /** A legal text by its key, or anything else. */
  content: LegalKey | ReactElement;
  /** How wide the label and the content are. */
  shares?: readonly [number, number];
  /** Behind the label. */
  tint?: ColorKey;
  labelVariant?: TextProps['variant'];
}

/** A row that says on its left what its right is about. */
export const labeledRow = (options: RowOptions): TableRow => {
  const { id, label, content, shares = [1, 2], tint = 'translucentBackdropLight' } = options;
  return {
    id,
    data: [
      {
        content: <Text variant={options.labelVariant ?? 'title-s-bold'}>{legalText(label)}</Text>,
        cellWrapperProps: { flex: shares[0], backgroundColor: tint },
      },
      {
        content: isValidElement(content) ? content : <LegalText>{legalText(content)}</LegalText>,
        cellWrapperProps: { flex: shares[1] },
      },
    ],
  };
};

/** Heads the rows below it. */
export const bandRow = (id: string, title: LegalKey): TableRow => ({
  id,
  text: legalText(title),
  backgroundColor: 'translucentBackdropLight',
  textColor: 'contentPrimary',
  testID: id,
});
