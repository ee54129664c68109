import { Box, type BoxProps } from '../../atoms/Box';
import type { PressableContainerProps } from '../../atoms/PressableContainer';
import type { ColorKey } from '../../theme/colors';
import type { TextVariant } from '../../theme/typography';
import { LegendItem } from './LegendItem';
import type { LegendEntry } from './legendEntry';
import { PressableLegend } from './PressableLegend';

interface LegendProps
  extends Pick<PressableContainerProps, 'analytics' | 'hitSlop' | 'onPress'>,
    Pick<BoxProps, 'marginHorizontal'> {
  items: readonly LegendEntry[];
  skeleton?: boolean;
  textColor?: ColorKey;
  textVariant?: TextVariant;
  testID?: string;
}

/** Names the colours of a chart, or of anything else that is told apart by colour. */
export default function Legend(props: LegendProps) {
  const { items, skeleton, marginHorizontal, testID } = props;
  const { textColor = 'contentPrimary', textVariant = 'title-s-medium' } = props;
  return (
    <PressableLegend analytics={props.analytics} hitSlop={props.hitSlop} onPress={props.onPress}>
      <Box
        alignSelf="flex-start"
        flexDirection="row"
        flexWrap="wrap"
        gap="s"
        marginVertical="s"
        marginHorizontal={marginHorizontal}
        testID={`${testID}-legend-container`}
      >
        {items.map(({ label, color }, index) => (
          <LegendItem
            key={`${label}-${color}`}
            label={label}
            color={color}
            index={index}
            skeleton={skeleton}
            textColor={textColor}
            textVariant={textVariant}
            testID={testID}
          />
        ))}
      </Box>
    </PressableLegend>
  );
}
