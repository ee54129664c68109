/*
 * Renders a popover in a transparent dialog layer: a mask with an opening around the element, and
 * over it either the card or the question whether to leave the tour. The caller measures and
 * calculates beforehand; the places arrive in page coordinates and are moved up by topInset, since
 * the layer begins that much lower. The card sits in a box of fixed size that grows from the
 * arrow's point as the caller drives popoverScaleSize from 0 to 1. Presses beside the card fall
 * through its boxes to the mask, which calls onPressClose.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { ShapesView } from '../../icons/ShapesView';
import { GradientBox } from '../../molecules/GradientBox';
import { DialogLayer } from '../../overlay/DialogLayer';
import { useAnimationType } from '../../overlay/overlayMotion';
import { getKitString } from '../../text/getKitString';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { PopoverArrow } from './PopoverArrow';
import {
  ARROW_HEIGHT,
  POPOVER_BORDER_RADIUS,
  POPOVER_BOX_MAX_HEIGHT,
  usePopoverMeasurements,
} from './placePopover';
import type { Measurements, PopoverCalculations, PopoverInfo } from './popoverTypes';

interface PopoverModalProps {
  visible: boolean;
  popoverInfo: PopoverInfo;
  popoverCalculations: PopoverCalculations;
  /**
   * Owned and animated by the caller: at 0 the card has no size, at 1 it is in its place at full
   * size.
   */
  popoverScaleSize: Animated.Value;
  children: ReactNode;
  /** Run by a press beside the card. */
  onPressClose: () => void;
  /** Without it the highlighted element can't be pressed. */
  onHighlightedContentPress?: () => void;
  confirmExitDialog: ReactNode;
  /**
   * While true, the dialog takes the place of both the card and the pressable highlight; the mask
   * stays. The card is unmounted meanwhile and starts afresh afterwards.
   */
  confirmExitDialogVisible: boolean;
  skipExitingAnimation?: boolean;
  /** How far below the page's top the modal begins. */
  topInset: number;
}

/** Shades the page around an element and shows a card beside it. */
export function PopoverModal(props: PopoverModalProps) {
  const {
    visible,
    popoverCalculations,
    onHighlightedContentPress,
    topInset,
    popoverInfo,
    skipExitingAnimation,
    onPressClose,
    confirmExitDialogVisible,
    confirmExitDialog,
    popoverScaleSize,
    children,
  } = props;
  const { childMeasurements } = popoverInfo;
  const { colors } = useDesignTheme();
  const { width } = usePopoverMeasurements();
  const fade = useAnimationType('FADE');
  // Where the box's top left corner comes to rest, in page coordinates like childMeasurements.
  const { end } = popoverCalculations.popoverBoxCoords;
  // Later children lie above earlier ones. The mask covers everything, so it must come first, or
  // it would take the presses meant for the card, the dialog and the highlight. The card's box is
  // as high as a card may get, and box-none keeps its empty part from blocking the mask.
  return (
    <DialogLayer
      visible={visible}
      variant="transparent"
      skipExitingAnimation={skipExitingAnimation}
      onRequestClose={onPressClose}
      accessibilityLabel={getKitString('popover')}
      testID="popover-modal"
    >
      <ChildMask
        childMeasurements={childMeasurements}
        topInset={topInset}
        maskColor={colors.translucentOverlay}
        onPress={onPressClose}
      />
      {confirmExitDialogVisible ? (
        <AnimatedBox
          entering={fade.in}
          exiting={fade.out}
          style={StyleSheet.absoluteFill}
          alignItems="center"
          justifyContent="center"
          pointerEvents="box-none"
        >
          {confirmExitDialog}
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
            <GrowingBox scale={popoverScaleSize} calculations={popoverCalculations}>
              <PopoverCardContainer popoverCalculations={popoverCalculations}>
                {children}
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
  // Scaling works about the middle of the box, so center must be that middle for the box to grow
  // out of start.
  const { start, center } = calculations.popoverBoxCoords;
  // Shrinks a distance to nothing as the scale reaches 1: from 50 it gives 50 at scale 0, 25 at
  // 0.5 and 0 at 1. The range isn't clamped, so a scale of 1.1 gives -5.
  const comeFrom = (distance: number) =>
    scale.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  // The shifts stand before the scale so that they count in full. After it they would be scaled
  // too, and a shift of 25 at scale 0.5 would move the box by only 12.5.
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

interface ChildMaskProps {
  childMeasurements: Measurements;
  topInset: number;
  maskColor: string;
  onPress: () => void;
}

/** Shades the page but for the element that the popover points at. */
function ChildMask({ childMeasurements, topInset, maskColor, onPress }: ChildMaskProps) {
  const window = useWindowDimensions();
  const { x, y, width, height } = childMeasurements;
  const page = `M0 0H${window.width}V${window.height}H0Z`;
  // Drawn within the page's rectangle, which the even-odd rule then leaves open here. With y 300
  // and an inset of 24 the opening starts at 276, in line with the highlight.
  const hole = `M${x} ${y - topInset}h${width}v${height}h${-width}Z`;
  return (
    <PressableContainer
      onPress={onPress}
      accessibilityLabel={getKitString('backdrop')}
      style={StyleSheet.absoluteFill}
      testID="popover-mask"
    >
      <ShapesView
        shapes={[['path', { d: page + hole, fillRule: 'evenodd' }]]}
        width={window.width}
        height={window.height}
        viewBox={`0 0 ${window.width} ${window.height}`}
        color={maskColor}
        fillOpacity={1}
        strokeWidth={0}
      />
    </PressableContainer>
  );
}

interface PopoverCardContainerProps {
  popoverCalculations: PopoverCalculations;
  children: ReactNode;
}

/** The card's surface, and the arrow from it to the element. */
function PopoverCardContainer(props: PopoverCardContainerProps) {
  const { popoverPosition, popoverArrowPath } = props.popoverCalculations;
  const { width } = usePopoverMeasurements();
  const [from, to] = useDesignTheme().gradients.popoverBackgroundOpaque;
  // Decides the edge for arrow and card together; if only one of them followed it, they would come
  // apart.
  const isBelow = popoverPosition === 'below';
  const justifyContent = isBelow ? 'flex-start' : 'flex-end';
  // The card laps over the arrow's base, or a hair of the page would show between them.
  const offset = ARROW_HEIGHT - 1;
  // The arrow is drawn first so that the card covers the 1 by which they overlap. Neither the
  // arrow's layer nor the empty part around the card takes presses.
  return (
    <>
      <Box
        style={StyleSheet.absoluteFill}
        justifyContent={justifyContent}
        pointerEvents="none"
        aria-hidden
      >
        <PopoverArrow path={popoverArrowPath} width={width} colors={[from, to]} />
      </Box>
      <Box
        flex={1}
        justifyContent={justifyContent}
        style={isBelow ? { paddingTop: offset } : { paddingBottom: offset }}
        pointerEvents="box-none"
      >
        <GradientBox
          colors="popoverBackgroundOpaque"
          useAngle
          angle={90}
          borderRadius={POPOVER_BORDER_RADIUS}
          backgroundColor="backgroundPrimary"
          flexShrink={1}
          overflow="hidden"
        >
          {props.children}
        </GradientBox>
      </Box>
    </>
  );
}
