import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { FADE } from '../motion/motions';
import { enterElement, leaveElement } from '../motion/moveElement';
import type { AnimatedBoxProps } from './animatedBoxProps';
import { Box } from './Box';

/** The browser moves the box by itself, without the animation library. */
export function AnimatedBox(props: AnimatedBoxProps) {
  const { entering = FADE, exiting = FADE, disabledEntering, disabledExiting, ...box } = props;
  const ref = useRef<HostInstance>(null);
  const enter = useEffectEvent((element: HTMLElement) => {
    if (!disabledEntering) enterElement(element, entering);
  });
  const leave = useEffectEvent((element: HTMLElement) => {
    if (!disabledExiting) leaveElement(element, exiting);
  });
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    enter(element);
    return () => leave(element);
  }, []);
  return <Box {...box} ref={ref} />;
}
