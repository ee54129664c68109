import { type PressableProps, View } from 'react-native';

/** An unseen part of the control that reaches beyond its edge, as a phone's touch margin does. */
export function HitArea({ reach }: { reach: PressableProps['hitSlop'] }) {
  if (!reach) return null;
  const { top, bottom, left, right } =
    typeof reach === 'number' ? { top: reach, bottom: reach, left: reach, right: reach } : reach;
  const beyond = (length = 0) => -length;
  return (
    <View
      style={{
        position: 'absolute',
        top: beyond(top),
        bottom: beyond(bottom),
        left: beyond(left),
        right: beyond(right),
      }}
    />
  );
}
