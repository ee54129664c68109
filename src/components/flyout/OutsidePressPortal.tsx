import { Pressable, StyleSheet } from 'react-native';
import { Portal } from 'vantu-ui/overlay/Portal';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { getKitString } from 'vantu-ui/text/getKitString';
import type { OutsidePressPortalProps } from './OutsidePressPortalProps';

/** Keeps its children above the whole screen; a press beside them goes to `onOutsidePress`. */
export function OutsidePressPortal({ onOutsidePress, children }: OutsidePressPortalProps) {
  useBackPress(true, onOutsidePress);
  return (
    <Portal>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onOutsidePress}
        accessibilityRole="button"
        accessibilityLabel={getKitString('close')}
        testID="outside-press"
      />
      {children}
    </Portal>
  );
}
