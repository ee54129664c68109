import type { ComponentProps } from 'react';
import { Pressable, View } from 'react-native';
import { choiceKeys } from '../utils/choiceKeys';
import { HitArea } from './HitArea';

export type PressableBaseProps = ComponentProps<typeof Pressable>;

const AT_REST = { pressed: false, hovered: false };

/**
 * A pressable without a handler is a plain view: it takes neither the press from a pressable
 * around it nor the keyboard focus.
 */
export function PressableBase(props: PressableBaseProps) {
  const { onPress, onPressIn, onPressOut, onLongPress, children, style, ...rest } = props;
  if (onPress || onPressIn || onPressOut || onLongPress) {
    return (
      <Pressable {...choiceKeys} {...props}>
        {(state) => (
          <>
            <HitArea reach={props.hitSlop} />
            {typeof children === 'function' ? children(state) : children}
          </>
        )}
      </Pressable>
    );
  }
  return (
    <View
      {...(rest as ComponentProps<typeof View>)}
      style={typeof style === 'function' ? style(AT_REST) : style}
    >
      {typeof children === 'function' ? children(AT_REST) : children}
    </View>
  );
}
