import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useHapticLightPressHandler } from 'vantu-ui/haptics/hapticHooks';
import type { ColorKey } from 'vantu-ui/theme/colors';

type Look = { backgroundColor: ColorKey; borderColor?: ColorKey; textColor: ColorKey };

const LOOKS = {
  standard: {
    backgroundColor: 'accentGDark',
    borderColor: 'productPointsPrimaryAlpha',
    textColor: 'accentG',
  },
  activeBoost: {
    backgroundColor: 'accentG',
    borderColor: 'productPointsExtraDark',
    textColor: 'accentGDark',
  },
  promo: { backgroundColor: 'translucentBackdropLight', textColor: 'accentG' },
} as const satisfies Record<string, Look>;

interface PointsPillProps {
  text: string;
  accessibilityLabel?: string;
  leftNode?: ReactNode;
  variant?: keyof typeof LOOKS;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  testID: string;
}

const HEIGHT = 28;
/** As high as a thumb needs it. */
const HIT_SLOP = 8;

/** Points in little room. */
export function PointsPill(props: PointsPillProps) {
  const {
    text,
    leftNode,
    variant = 'standard',
    onPress,
    analytics,
    testID,
    accessibilityLabel,
  } = props;
  const look: Look = LOOKS[variant];
  const press = useHapticLightPressHandler(true, onPress);
  return (
    <PressableContainer
      borderRadius={20}
      hitSlop={HIT_SLOP}
      disabled={!onPress}
      onPress={onPress && press}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={accessibilityLabel}
      analytics={analytics}
      testID={`${testID}-press-container`}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        height={HEIGHT}
        borderRadius={20}
        paddingLeft="tiny"
        paddingRight="xs"
        backgroundColor={look.backgroundColor}
        borderWidth={look.borderColor && 1}
        borderColor={look.borderColor}
        testID={`${testID}-box`}
      >
        {leftNode ? (
          <Box marginRight="tiny" testID={`${testID}-leftNode`}>
            {leftNode}
          </Box>
        ) : null}
        <Text variant="title-xs-medium" color={look.textColor} testID={`${testID}-text`}>
          {text}
        </Text>
      </Box>
    </PressableContainer>
  );
}
