import type { ReactNode } from 'react';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { positionKey } from 'vantu-ui/utils/positionKey';

interface Cell {
  content: ReactNode;
  /** `flex` is the cell's share of the row. */
  cellWrapperProps?: BoxProps;
}

interface DataRow {
  id: string;
  /** From left to right; the first one of several says what the others are about. */
  data: readonly (Cell | ReactNode)[];
}

/** Heads the rows below it. */
interface HeaderRow {
  id: string;
  text: string;
  backgroundColor: ColorKey;
  textColor: ColorKey;
  testID?: string;
}

export type TableRow = DataRow | HeaderRow;

interface TRowProps {
  row: TableRow;
  /** Parts it from what stands above. */
  hasRule: boolean;
  borderColor: ColorKey;
  backgroundColor: ColorKey;
  testID?: string;
}

export function TRow({ row, hasRule, borderColor, backgroundColor, testID }: TRowProps) {
  const isEnlarged = useIsEnlarged();
  const rowID = `${testID}-row-${row.id}`;
  const frame = { borderColor, borderTopWidth: hasRule ? 1 : 0, testID: rowID };
  if (!('data' in row)) {
    const { id: _, ...band } = row;
    return (
      <Box role="row" {...frame}>
        <Box role="columnheader">
          <THeader {...band} />
        </Box>
      </Box>
    );
  }
  return (
    <Box role="row" flexDirection={isEnlarged ? 'column' : 'row'} {...frame}>
      {row.data.map((cell, index) => {
        const { content, cellWrapperProps } = isCell(cell) ? cell : { content: cell };
        return (
          <Box
            key={positionKey(`${row.id}-cell`, index)}
            role={index === 0 && row.data.length > 1 ? 'rowheader' : 'cell'}
            flex={1}
            alignItems="flex-start"
            padding="m"
            backgroundColor={backgroundColor}
            borderColor={borderColor}
            borderLeftWidth={index === 0 || isEnlarged ? 0 : 1}
            testID={`${rowID}-cell`}
            {...cellWrapperProps}
            {...(isEnlarged && { flex: undefined })}
          >
            <Box width="100%">{content}</Box>
          </Box>
        );
      })}
    </Box>
  );
}

const isCell = (cell: Cell | ReactNode): cell is Cell =>
  typeof cell === 'object' && cell !== null && 'content' in cell;

export const THeader = ({ text, backgroundColor, textColor, testID }: Omit<HeaderRow, 'id'>) => (
  <Box
    backgroundColor={backgroundColor}
    paddingHorizontal="m"
    paddingVertical="s"
    testID={`${testID}-header`}
  >
    <Text variant="title-m-bold" color={textColor} accessibilityRole="header">
      {text}
    </Text>
  </Box>
);
