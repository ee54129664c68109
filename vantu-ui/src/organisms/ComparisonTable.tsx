import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { VANTUIcon } from '../atoms/VANTUIcon';
import { useIsEnlarged } from '../hooks/useIsEnlarged';
import { CircleWell } from '../molecules/CircleWell';
import { GradientBox } from '../molecules/GradientBox';
import { getKitString } from '../text/getKitString';
import type { ColorKey } from '../theme/colors';
import type { GradientKey } from '../theme/gradients';
import { useDesignTheme } from '../theme/useDesignTheme';
import { positionKey } from '../utils/positionKey';

/** A check or a cross for yes and no; anything else is written. */
type CellContent = boolean | string | number;

export interface ComparisonColumn {
  /** A text is drawn small above the column; an element stays as it is. */
  label: ReactNode;
  /** One for each row, in their order. */
  cells: readonly CellContent[];
  variant?: ColumnVariant;
  /** Gives a column without a variant the background of "gradient". */
  isHighlighted?: boolean;
}

interface ComparisonTableProps {
  rowLabels: readonly string[];
  /** At most three. */
  columns: readonly ComparisonColumn[];
  testID: string;
}

type ColumnVariant = 'gradient' | 'color' | 'default';

interface ColumnStyling {
  textColor: ColorKey;
  iconColor: ColorKey;
  circleWellColor: ColorKey;
  backgroundColor?: ColorKey;
  gradientBackgroundColor?: GradientKey;
}

const COLUMN_STYLINGS: Record<ColumnVariant, ColumnStyling> = {
  gradient: {
    textColor: 'primaryB',
    iconColor: 'accentB',
    circleWellColor: 'primaryB',
    gradientBackgroundColor: 'ivy',
  },
  color: {
    textColor: 'primaryB',
    iconColor: 'primaryA',
    circleWellColor: 'primaryB',
    backgroundColor: 'azure',
  },
  default: {
    textColor: 'primaryA',
    iconColor: 'primaryA',
    circleWellColor: 'backgroundQuaternary',
  },
};

export const getColumnStyling = (variant: ColumnVariant = 'default') => COLUMN_STYLINGS[variant];

/** Compares products or banks row by row. */
export function ComparisonTable({ rowLabels, columns, testID }: ComparisonTableProps) {
  if (columns.some(({ cells }) => cells.length !== rowLabels.length)) {
    throw new Error('ComparisonTable: All columns must be the same length');
  }
  if (columns.length > 3) throw new Error('ComparisonTable: No more than 3 columns allowed');
  const { columnBox, cellBox, columnLabelsBox } = useDesignTheme();
  const isEnlarged = useIsEnlarged();
  const isLast = (row: number) => row === rowLabels.length - 1;
  if (isEnlarged) return <ComparisonList rowLabels={rowLabels} columns={columns} testID={testID} />;
  return (
    <Box testID={testID}>
      <Box {...columnLabelsBox.defaults}>
        {columns.map(({ label }, column) => (
          <Box
            key={positionKey('label', column)}
            {...columnBox.defaults}
            {...columnBox.singleCell}
            {...cellBox.centered}
            testID={`${testID}-column-${column}-label`}
          >
            {typeof label === 'string' ? (
              <Text variant="body-xs-regular" color="primaryA" textAlign="center">
                {label}
              </Text>
            ) : (
              label
            )}
          </Box>
        ))}
      </Box>
      <Box flexDirection="row">
        <Box flex={1} paddingVertical={columnBox.defaults.paddingVertical}>
          {rowLabels.map((label, row) => (
            <Cell key={label} isLast={isLast(row)}>
              <CellItem content={label} testID={`${testID}-row-${row}-label`} />
            </Cell>
          ))}
        </Box>
        {columns.map(({ label, cells, variant, isHighlighted }, column) => (
          <TableColumn
            key={positionKey('column', column)}
            variant={variant ?? (isHighlighted ? 'gradient' : undefined)}
          >
            {cells.map((content, row) => (
              <Cell
                key={rowLabels[row]}
                isCentered
                isLast={isLast(row)}
                label={nameCell(rowLabels[row] ?? '', label, content)}
              >
                <CellItem
                  content={content}
                  isBold
                  variant={variant}
                  testID={`${testID}-row-${row}-column-${column}`}
                />
              </Cell>
            ))}
          </TableColumn>
        ))}
      </Box>
    </Box>
  );
}

/** For an enlarged page, whose width isn't enough for columns. */
const ComparisonList = ({ rowLabels, columns, testID }: ComparisonTableProps) => (
  <Box gap="l" margin="m" testID={testID}>
    {rowLabels.map((rowLabel, row) => (
      <Box key={rowLabel} gap="xs">
        <Text variant="title-s-bold">{rowLabel}</Text>
        {columns.map(({ label, cells }, column) => (
          <Box
            key={positionKey('column', column)}
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            gap="s"
            accessible
            role="img"
            aria-label={nameCell(rowLabel, label, cells[row] ?? '')}
          >
            {typeof label === 'string' ? (
              <Text variant="title-xs-regular" flexShrink={1}>
                {label}
              </Text>
            ) : (
              label
            )}
            <CellItem
              content={cells[row] ?? ''}
              isBold
              testID={`${testID}-row-${row}-column-${column}`}
            />
          </Box>
        ))}
      </Box>
    ))}
  </Box>
);

/** Read aloud, a value says nothing without its row and its column. */
const nameCell = (rowLabel: string, label: ReactNode, content: CellContent) =>
  [rowLabel, typeof label === 'string' ? label : undefined, say(content)]
    .filter(Boolean)
    .join(', ');

const say = (content: CellContent) =>
  typeof content === 'boolean' ? getKitString(content ? 'yes' : 'no') : content;

function TableColumn({ variant, children }: { variant?: ColumnVariant; children: ReactNode }) {
  const { columnBox } = useDesignTheme();
  const { gradientBackgroundColor, backgroundColor } = getColumnStyling(variant);
  const box = { ...columnBox.defaults, borderRadius: 10 };
  return gradientBackgroundColor ? (
    <GradientBox {...box} colors={gradientBackgroundColor}>
      {children}
    </GradientBox>
  ) : (
    <Box {...box} backgroundColor={backgroundColor}>
      {children}
    </Box>
  );
}

interface CellProps {
  isLast: boolean;
  isCentered?: boolean;
  label?: string;
  children: ReactNode;
}

function Cell({ isLast, isCentered, label, children }: CellProps) {
  const { cellBox } = useDesignTheme();
  return (
    <Box
      {...cellBox.defaults}
      {...(isCentered && cellBox.centered)}
      borderBottomWidth={isLast ? 0 : 1}
      borderColor="gray500"
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
    >
      {children}
    </Box>
  );
}

interface CellItemProps {
  content: CellContent;
  isBold?: boolean;
  variant?: ColumnVariant;
  testID: string;
}

function CellItem({ content, isBold = false, variant, testID }: CellItemProps) {
  const { textColor, iconColor, circleWellColor } = getColumnStyling(variant);
  if (typeof content === 'boolean') {
    return (
      <CircleWell color={circleWellColor} testID={`${testID}-circle-well`}>
        <VANTUIcon
          name={content ? 'GenericCheck' : 'GenericClose'}
          color={iconColor}
          testID={`${testID}-icon`}
        />
      </CircleWell>
    );
  }
  return (
    <Text
      variant={isBold ? 'body-xs-bold' : 'body-xs-regular'}
      color={textColor}
      textAlign={isBold ? 'center' : undefined}
      testID={`${testID}-text`}
    >
      {content}
    </Text>
  );
}
