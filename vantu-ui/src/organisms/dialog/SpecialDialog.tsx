import type { ReactNode } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { PressableContainer } from '../../atoms/PressableContainer';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import { GradientBox } from '../../molecules/GradientBox';
import { useEndsWaiting } from '../../overlay/useEndsWaiting';
import { getKitString } from '../../text/getKitString';
import type { SpacingKey } from '../../theme/spacing';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { useToastsAboveCard } from '../toast/toastFloor';

const WIDTH = 320;
const CLOSE_INSET = 16;

interface SpecialDialogProps {
  variant?: 'defaults' | 'celebration';
  /** Run by the close cross, which shows only with it. */
  onClosePress?: () => void;
  closeAnalytics?: AnalyticsPair;
  paddingHorizontal?: SpacingKey;
  paddingVertical?: SpacingKey;
  testID?: string;
  children: ReactNode;
}

/** A card with a shining border, for moments that are rare. */
export function SpecialDialog(props: SpecialDialogProps) {
  const {
    variant = 'defaults',
    onClosePress,
    testID,
    children,
    paddingHorizontal = 'm',
    paddingVertical = 'huge',
    closeAnalytics,
  } = props;
  const { specialDialogVariants, spacing } = useDesignTheme();
  const { borderGradient, cardGradient, closeButtonColor } = specialDialogVariants[variant];
  const { borderRadius } = specialDialogVariants.defaults;
  const window = useWindowDimensions();
  const margin = useIsEnlarged() ? 'xs' : 'huge';
  const ref = useAccessibilityFocus({ delayMs: 1 });
  const onLayout = useToastsAboveCard();
  useEndsWaiting();
  return (
    <GradientBox
      onLayout={onLayout}
      ref={ref}
      colors={borderGradient}
      useAngle
      borderRadius={borderRadius}
      width={Math.min(WIDTH, window.width - 2 * spacing[margin])}
      marginHorizontal={margin}
      padding="_xtiny"
      accessible={Platform.OS === 'android' || undefined}
      testID={`${testID}-border`}
    >
      {onClosePress ? (
        <PressableContainer
          position="absolute"
          top={CLOSE_INSET}
          right={CLOSE_INSET}
          zIndex={1}
          hitSlop={CLOSE_INSET}
          onPress={onClosePress}
          analytics={closeAnalytics}
          accessibilityLabel={getKitString('close')}
        >
          <VANTUIcon
            name="GenericClose"
            size="l"
            color={closeButtonColor}
            testID={`${testID}-close-icon`}
          />
        </PressableContainer>
      ) : null}
      <GradientBox
        colors={cardGradient}
        useAngle
        borderRadius={borderRadius}
        paddingHorizontal={paddingHorizontal}
        paddingVertical={paddingVertical}
        testID={testID}
      >
        {children}
      </GradientBox>
    </GradientBox>
  );
}
