import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { DialogLayer } from '../../overlay/DialogLayer';
import { useAnimationType } from '../../overlay/useAnimationType';
import { getKitString } from '../../strings/getKitString';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ChildMask } from './ChildMask';
import { PopoverCardContainer } from './PopoverCardContainer';
import { POPOVER_BOX_MAX_HEIGHT } from './popoverConstants';
import type { PopoverCalculations, PopoverInfo } from './popoverTypes';
import { usePopoverMeasurements } from './usePopoverMeasurements';

interface PopoverModalProps {
  visible: boolean;
  popoverInfo: PopoverInfo;
  popoverCalculations: PopoverCalculations;
  popoverScaleSize: Animated.Value;
  children: ReactNode;
  /** Run by a press beside the card. */
  onPressClose: () => void;
  /** Without it the highlighted element can't be pressed. */
  onHighlightedContentPress?: () => void;
  confirmExitDialog: ReactNode;
  confirmExitDialogVisible: boolean;
  skipExitingAnimation?: boolean;
  /** How far below the page's top the modal begins. */
  topInset: number;
}

/** Shades the page around an element and shows a card beside it. */
export function PopoverModal(props: PopoverModalProps) {
  const { visible, popoverCalculations, onHighlightedContentPress, topInset } = props;
  const { childMeasurements } = props.popoverInfo;
  const { colors } = useDesignTheme();
  const { width } = usePopoverMeasurements();
  const fade = useAnimationType('FADE');
  const { end } = popoverCalculations.popoverBoxCoords;
  return (
    <DialogLayer
      visible={visible}
      variant="transparent"
      skipExitingAnimation={props.skipExitingAnimation}
      onRequestClose={props.onPressClose}
      accessibilityLabel={getKitString('popover')}
      testID="popover-modal"
    >
      <ChildMask
        childMeasurements={childMeasurements}
        topInset={topInset}
        maskColor={colors.translucentOverlay}
        onPress={props.onPressClose}
      />
      {props.confirmExitDialogVisible ? (
        <AnimatedBox
          entering={fade.in}
          exiting={fade.out}
          style={StyleSheet.absoluteFill}
          alignItems="center"
          justifyContent="center"
          pointerEvents="box-none"
        >
          {props.confirmExitDialog}
        </AnimatedBox>
      ) : (
        <>
          <Box
            position="absolute"
            top={end.y - topInset}
            left={end.x}
            width={width}
            height={POPOVER_BOX_MAX_HEIGHT}
            pointerEvents="box-none"
          >
            <GrowingBox scale={props.popoverScaleSize} calculations={popoverCalculations}>
              <PopoverCardContainer popoverCalculations={popoverCalculations}>
                {props.children}
              </PopoverCardContainer>
            </GrowingBox>
          </Box>
          {onHighlightedContentPress ? (
            <PressableContainer
              position="absolute"
              top={childMeasurements.y - topInset}
              left={childMeasurements.x}
              width={childMeasurements.width}
              height={childMeasurements.height}
              onPress={onHighlightedContentPress}
              accessibilityLabel={getKitString('popoverHighlight')}
              testID="popover-highlight"
            />
          ) : null}
        </>
      )}
    </DialogLayer>
  );
}

interface GrowingBoxProps {
  scale: Animated.Value;
  calculations: PopoverCalculations;
  children: ReactNode;
}

/** Grows out of the point that the arrow points at. */
function GrowingBox({ scale, calculations, children }: GrowingBoxProps) {
  const { start, center } = calculations.popoverBoxCoords;
  const comeFrom = (distance: number) =>
    scale.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform = [
    { translateX: comeFrom(start.x - center.x) },
    { translateY: comeFrom(start.y - center.y) },
    { scale },
  ];
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform }]} pointerEvents="box-none">
      {children}
    </Animated.View>
  );
}
