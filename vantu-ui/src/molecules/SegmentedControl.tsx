import { Animated } from 'react-native';
import type { AnalyticsPair } from '../analytics/AnalyticsContext';
import { Box } from '../atoms/Box';
import { PressableContainer } from '../atoms/PressableContainer';
import { Text } from '../atoms/Text';
import { useIsEnlarged } from '../hooks/useIsEnlarged';
import { motionCubicOut } from '../motion/motions';
import { useGlide } from '../motion/useGlide';
import { OWN_COLORS } from '../theme/styles';
import { useDesignTheme } from '../theme/useDesignTheme';

export interface SegmentedControlProps {
  options: readonly string[];
  selectedIndex: number;
  onOptionChange: (index: number) => void;
  /** Reported with each change. */
  analytics?: AnalyticsPair;
  testID?: string;
}

const GAP = 4;

/** A row of options of which one is selected. */
export function SegmentedControl(props: SegmentedControlProps) {
  const { options, selectedIndex, onOptionChange, analytics, testID } = props;
  const { colors } = useDesignTheme();
  const isEnlarged = useIsEnlarged();
  const place = useGlide(selectedIndex, { ...motionCubicOut(), drivesSize: true });
  return (
    <Box
      role="tablist"
      backgroundColor="backgroundTertiary"
      borderRadius={24}
      padding="tiny"
      style={OWN_COLORS}
      testID={testID}
    >
      <Box flexDirection="row">
        <Animated.View
          style={{
            position: 'absolute',
            top: 0,
            bottom: 0,
            left: place.interpolate({
              inputRange: [0, options.length],
              outputRange: ['0%', '100%'],
            }),
            width: `${100 / options.length}%`,
            borderRadius: 24 - GAP,
            backgroundColor: colors.contentPrimary,
          }}
        />
        {options.map((option, index) => {
          const isSelected = index === selectedIndex;
          return (
            <PressableContainer
              key={option}
              accessibilityRole="tab"
              accessibilityLabel={option}
              aria-selected={isSelected}
              analytics={isSelected ? undefined : analytics}
              onPress={() => !isSelected && onOptionChange(index)}
              flex={1}
              minHeight={40}
              alignItems="center"
              justifyContent="center"
              paddingHorizontal="tiny"
              testID={`${testID}-${index}`}
            >
              <Text
                variant={isEnlarged ? 'title-xs-bold' : 'title-s-bold'}
                color={isSelected ? 'backgroundPrimary' : 'contentSecondary'}
                textAlign="center"
              >
                {option}
              </Text>
            </PressableContainer>
          );
        })}
      </Box>
    </Box>
  );
}
