import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import type { TextVariant } from '../../theme/typography';

interface LegendEntry {
  label: string;
  color: ColorKey;
}

interface LegendProps
  extends Pick<PressableContainerProps, 'accessibilityLabel' | 'analytics' | 'hitSlop' | 'onPress'>,
    Pick<BoxProps, 'marginHorizontal'> {
  items: readonly LegendEntry[];
  skeleton?: boolean;
  textColor?: ColorKey;
  textVariant?: TextVariant;
  testID?: string;
}

/** Names the colours of a chart, or of anything else that is told apart by colour. */
export default function Legend(props: LegendProps) {
  const {
    items,
    skeleton,
    marginHorizontal,
    testID,
    textColor = 'contentPrimary',
    textVariant = 'title-s-medium',
    accessibilityLabel,
    analytics,
    hitSlop,
    onPress,
  } = props;
  return (
    <PressableLegend
      accessibilityLabel={accessibilityLabel}
      analytics={analytics}
      hitSlop={hitSlop}
      onPress={onPress}
    >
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

interface PressableLegendProps
  extends Pick<
    PressableContainerProps,
    'accessibilityLabel' | 'analytics' | 'hitSlop' | 'onPress'
  > {
  children: ReactNode;
}

const PressableLegend = ({ children, ...press }: PressableLegendProps) =>
  press.onPress ? <PressableContainer {...press}>{children}</PressableContainer> : children;

interface LegendItemProps extends LegendEntry {
  index: number;
  skeleton?: boolean;
  textColor: ColorKey;
  textVariant: TextVariant;
  testID?: string;
}

function LegendItem(props: LegendItemProps) {
  const { label, color, index, skeleton, textColor, textVariant, testID } = props;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      flexShrink={1}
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
        flexShrink={1}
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
