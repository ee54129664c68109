import { Animated, StyleSheet } from 'react-native';
import { useGlide } from '../../motion/useGlide';
import type { TextVariant } from '../../theme/typography';
import { LABEL_HEIGHT, LABEL_TOP, ROOM_HEIGHT } from './fieldLines';
import { TextInputLabel } from './TextInputLabel';

interface FloatingLabelProps {
  children: string;
  /** The value, or the place for it, needs the room. */
  collapsed: boolean;
  textVariant?: TextVariant;
  testID?: string;
}

const MOVE = { durationMs: 150 };
const WAY_TO_MIDDLE = (ROOM_HEIGHT - LABEL_HEIGHT) / 2 - LABEL_TOP;

/** Stands in the middle of an empty field and moves up to make room for the value. */
export function FloatingLabel({ collapsed, ...label }: FloatingLabelProps) {
  const translateY = useGlide(collapsed ? 0 : WAY_TO_MIDDLE, MOVE);
  return (
    <Animated.View style={[styles.label, { transform: [{ translateY }] }]}>
      <TextInputLabel
        {...label}
        collapsed={collapsed}
        numberOfLines={1}
        style={{ lineHeight: LABEL_HEIGHT }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', top: LABEL_TOP, left: 0, right: 0, pointerEvents: 'none' },
});
