import { Box } from '../atoms/Box';
import { positionKey } from '../utils/positionKey';
import { Row, type RowData } from './Row';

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
