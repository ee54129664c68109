import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  useExclusiveGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import { answerPress } from '../../atoms/answerPress';
import { Box } from '../../atoms/Box';
import type { ToastWrapperProps } from './toastStack';

/** Lets a toast be tapped and, if allowed, swiped up; it takes only the first of the two. */
export function GestureDetectorWrapper(props: ToastWrapperProps) {
  const { id, onClose, onDismiss, swipeEnabled = false, testID, children } = props;
  const hasActed = useRef(false);
  const act = (action: () => void) => {
    if (hasActed.current) return;
    hasActed.current = true;
    action();
  };
  const swipe = usePanGesture({
    testID: `${testID}-swipe`,
    enabled: swipeEnabled,
    runOnJS: true,
    onActivate: ({ translationY, velocityY, numberOfPointers }) => {
      if ((translationY < 0 || velocityY < 0) && numberOfPointers === 1) act(onDismiss);
    },
  });
  const tap = useTapGesture({
    testID: `${testID}-tap`,
    runOnJS: true,
    onActivate: () => answerPress(() => act(onClose)),
  });
  return (
    // Toasts lie outside the screens and so outside their root of gestures.
    <GestureHandlerRootView style={styles.root}>
      <GestureDetector gesture={useExclusiveGestures(swipe, tap)}>
        <Box key={id} marginHorizontal="m" testID={`${testID}-toast`}>
          {children}
        </Box>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

export { GestureDetectorWrapper as ToastWrapper };

const styles = StyleSheet.create({ root: { flex: 0 } });
