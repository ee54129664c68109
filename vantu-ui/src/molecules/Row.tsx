import type { ReactNode } from 'react';
import { PAUSE } from '../accessibility/pause';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import type { ColorKey } from '../theme/colors';
import { positionKey } from '../utils/positionKey';
import { Highlight } from './cells/Highlight';

export interface RowData {
  label?: string;
  value?: string;
  /** Shows the value in a pill. */
  highlight?: boolean;
  highlightTextColor?: ColorKey;
  highlightBackgroundColor?: ColorKey;
  /** Stands before the label. */
  LeftNode?: ReactNode;
  /** Stands in place of the value. */
  RightNode?: ReactNode;
  skeleton?: boolean;
  variant?: 'primary' | 'secondary';
  testID?: string;
}

const LOOKS = {
  primary: {
    label: { variant: 'title-s-medium', color: 'contentPrimary' },
    value: 'title-s-medium',
  },
  secondary: {
    label: { variant: 'title-xs-regular', color: 'contentSecondary' },
    value: 'title-xs-medium',
  },
} as const;

/** A label and its value on one line. */
export function Row(props: RowData) {
  const { label, LeftNode, skeleton, variant = 'primary', testID } = props;
  return (
    // On an enlarged page, a value that has no room beside its label goes below.
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      paddingVertical="tiny"
      testID={testID}
    >
      {LeftNode}
      <Text
        {...PAUSE}
        {...LOOKS[variant].label}
        flex={1}
        marginEnd="xs"
        skeleton={skeleton}
        skeletonOptions={{ width: 93 }}
        testID={`${testID}-label`}
      >
        {label}
      </Text>
      <RowValue {...props} />
    </Box>
  );
}

const VALUE_SKELETON = { width: 57 };

function RowValue(props: RowData) {
  const {
    value,
    highlight,
    RightNode,
    skeleton,
    variant = 'primary',
    testID,
    highlightBackgroundColor,
    highlightTextColor,
  } = props;
  if (RightNode) return RightNode;
  const shared = { skeleton, skeletonOptions: VALUE_SKELETON, testID: `${testID}-value` };
  if (highlight) {
    return (
      <Highlight {...shared} backgroundColor={highlightBackgroundColor} color={highlightTextColor}>
        {value}
      </Highlight>
    );
  }
  if (!value) return null;
  return (
    <Text
      {...PAUSE}
      {...shared}
      variant={LOOKS[variant].value}
      color="contentPrimary"
      maxWidth="70%"
      style={{ marginStart: 'auto' }}
      textAlign="right"
    >
      {value}
    </Text>
  );
}

interface RowListProps extends Pick<RowData, 'skeleton' | 'variant' | 'testID'> {
  data: readonly RowData[];
}

export const RowList = ({ data, skeleton, variant, testID }: RowListProps) => (
  <Box marginBottom={data.length > 1 ? 'tiny' : undefined} testID={testID}>
    {data.map((row, index) => (
      <Row
        key={positionKey(row.label, index)}
        {...row}
        skeleton={skeleton}
        variant={row.variant ?? variant}
      />
    ))}
  </Box>
);
