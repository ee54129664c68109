import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import type { TextVariant } from '../../theme/typography';
import type { LegendEntry } from './legendEntry';

interface LegendItemProps extends LegendEntry {
  index: number;
  skeleton?: boolean;
  textColor: ColorKey;
  textVariant: TextVariant;
  testID?: string;
}

export function LegendItem(props: LegendItemProps) {
  const { label, color, index, skeleton, textColor, textVariant, testID } = props;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      testID={`${testID}-legend-item-container-${index}`}
    >
      {skeleton ? null : (
        <Box
          width={8}
          height={8}
          borderRadius={4}
          marginRight="xs"
          backgroundColor={color}
          testID={`${testID}-legend-item-color-${index}`}
        />
      )}
      <Text
        variant={textVariant}
        color={textColor}
        skeleton={skeleton}
        skeletonOptions={{ width: 75 }}
        testID={`${testID}-legend-item-text-${index}`}
      >
        {label}
      </Text>
    </Box>
  );
}
