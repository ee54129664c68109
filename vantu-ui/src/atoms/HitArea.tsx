import type { PressableProps } from 'react-native';

/** Phones reach beyond a control's edge by themselves. */
export const HitArea = (_: { reach: PressableProps['hitSlop'] }) => null;
