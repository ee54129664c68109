import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AnimatedBox } from '../atoms/AnimatedBox';
import { Box } from '../atoms/Box';
import { useThemedWindowDimensions } from '../hooks/useThemedWindowDimensions';
import { OWN_PRESSES } from './ownPresses';
import { Portal } from './Portal';
import type { PresentationType } from './presentationTypes';
import { useAnimationType } from './useAnimationType';
import { useStaysForExit } from './useStaysForExit';

export interface FullScreenAnimatedBoxProps {
  visible: boolean;
  presentationType?: PresentationType;
  zIndex?: number;
  testID?: string;
  children: ReactNode;
}

/** A layer over the whole app. While it leaves, touches already reach what lies below. */
export function FullScreenAnimatedBox(props: FullScreenAnimatedBoxProps) {
  const { visible, presentationType, zIndex, testID, children } = props;
  const { height } = useThemedWindowDimensions();
  const motions = useAnimationType(presentationType);
  if (!useStaysForExit(visible, motions.out?.durationMs ?? 0)) return null;
  return (
    <Portal zIndex={zIndex}>
      <Box
        position="absolute"
        top={0}
        bottom={0}
        left={0}
        right={0}
        height={height}
        pointerEvents={visible ? 'box-none' : 'none'}
      >
        {visible ? (
          <AnimatedBox
            entering={motions.in}
            disabledEntering={!motions.in}
            exiting={motions.out}
            disabledExiting={!motions.out}
            style={StyleSheet.absoluteFill}
            testID={testID}
            {...OWN_PRESSES}
          >
            {children}
          </AnimatedBox>
        ) : null}
      </Box>
    </Portal>
  );
}
