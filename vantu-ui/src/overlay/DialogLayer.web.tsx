import { useContext, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { AnimatedBox } from '../atoms/AnimatedBox';
import { IsSheetShownContext } from '../hooks/useIsScreenFocused';
import { prefersReducedMotion } from '../motion/prefersReducedMotion';
import { QUARTER_SEC_IN_MS } from '../utils/timing';
import { BrowserLayer } from './BrowserLayer';
import { DialogsWaitContext } from './DialogsWaitContext';
import type { DialogLayerProps } from './dialogLayerProps';
import { ModalLayers } from './ModalLayers';
import { useStaysForExit } from './overlayMotion';
import { useLayerState } from './useLayerState';

/** In a browser a dialog fades in and out above the page. */
export function DialogLayer(props: DialogLayerProps) {
  const {
    onRequestClose,
    accessibilityLabel,
    testID,
    children,
    variant = 'translucent',
    skipExitingAnimation = false,
  } = props;
  const isWaiting = useContext(DialogsWaitContext);
  const isShown = useContext(IsSheetShownContext);
  const [wasVisible, setWasVisible] = useState(false);
  const visible = props.visible && (wasVisible || !isWaiting);
  if (visible !== wasVisible) setWasVisible(visible);
  const state = useLayerState(visible);
  const leavesAtOnce = skipExitingAnimation || prefersReducedMotion();
  // Taken from the page when it has faded out: of two dialogs the later one then lies on top.
  if (!useStaysForExit(visible, leavesAtOnce ? 0 : QUARTER_SEC_IN_MS)) return null;
  return (
    <BrowserLayer
      state={state}
      onRequestClose={onRequestClose}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      <AnimatedBox flex={1} disabledExiting style={!visible && styles.leaving}>
        <ModalLayers variant={variant} centerContent testID={testID}>
          {/* What fades out holds no place any more, such as for the messages that stand above its button. */}
          <IsSheetShownContext value={visible && isShown}>{children}</IsSheetShownContext>
        </ModalLayers>
      </AnimatedBox>
    </BrowserLayer>
  );
}

const styles = StyleSheet.create({
  leaving: {
    opacity: 0,
    transitionProperty: 'opacity',
    transitionDuration: `${QUARTER_SEC_IN_MS}ms`,
  } as ViewStyle,
});
