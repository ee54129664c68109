import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { type TableRow, THeader, TRow } from './TableRow';

const RADIUS = 16;

interface TableProps {
  data: readonly TableRow[];
  /** Heads the table in a band of its own. */
  headerTitle?: string;
  /** Names a table without a header to those who hear it. */
  label?: string;
  height?: number;
  width?: number;
  borderColor?: ColorKey;
  /** Of every cell that has none of its own. */
  backgroundColor?: ColorKey;
  headerBackgroundColor?: ColorKey;
  headerTextColor?: ColorKey;
  /** For rows wider than the screen. */
  horizontallyScrollable?: boolean;
  emptyTableText?: string;
  /** In place of `emptyTableText`. */
  TableEmptyComponent?: ReactNode;
  testID?: string;
}

/** Rows of cells whose widths are shares of the row. The page around it scrolls. */
export function Table(props: TableProps) {
  const {
    data,
    headerTitle,
    label,
    height,
    width,
    testID,
    borderColor = 'gray300',
    backgroundColor = 'backgroundPrimary',
    headerBackgroundColor = 'gray200',
    headerTextColor = 'backgroundSecondary',
    horizontallyScrollable,
  } = props;
  const rows = data.length > 0 ? data : [emptyRow(props)];
  const table = (
    <Box
      borderWidth={1}
      borderTopWidth={headerTitle ? 0 : 1}
      borderRadius={RADIUS}
      borderColor={borderColor}
      // Cells have colors of their own, which the rounded corners cut.
      overflow="hidden"
      testID={`${testID}-body`}
    >
      {headerTitle ? (
        <THeader
          text={headerTitle}
          backgroundColor={headerBackgroundColor}
          textColor={headerTextColor}
          testID={testID}
        />
      ) : null}
      <Box role="table" aria-label={headerTitle || label}>
        {rows.map((row, index) => (
          <TRow
            key={row.id}
            row={row}
            hasRule={index > 0 || Boolean(headerTitle)}
            borderColor={borderColor}
            backgroundColor={backgroundColor}
            testID={testID}
          />
        ))}
      </Box>
    </Box>
  );
  return (
    <Box height={height} width={width} testID={testID}>
      {horizontallyScrollable ? (
        <ScrollView
          horizontal
          nestedScrollEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
          testID={`${testID}-horizontally-scrollable-container`}
        >
          {table}
        </ScrollView>
      ) : (
        table
      )}
    </Box>
  );
}

const emptyRow = ({ TableEmptyComponent, emptyTableText }: TableProps): TableRow => ({
  id: 'table-empty',
  data: [
    TableEmptyComponent ?? (
      <Text variant="title-m-bold" color="contentTertiary">
        {emptyTableText}
      </Text>
    ),
  ],
});
