import type { ReactNode } from 'react';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';

interface PressableLegendProps
  extends Pick<PressableContainerProps, 'analytics' | 'hitSlop' | 'onPress'> {
  children: ReactNode;
}

export const PressableLegend = ({ children, ...press }: PressableLegendProps) =>
  press.onPress ? <PressableContainer {...press}>{children}</PressableContainer> : children;
