import { Modal, Pressable, StyleSheet } from 'react-native';
import type { OutsidePressPortalProps } from './outsidePressPortalProps';

/** The browser's form takes the keyboard's focus in, gives it back, and closes with Escape. */
export const OutsidePressPortal = ({ onOutsidePress, children }: OutsidePressPortalProps) => (
  <Modal visible transparent animationType="none" onRequestClose={onOutsidePress}>
    <Pressable
      style={StyleSheet.absoluteFill}
      onPress={onOutsidePress}
      tabIndex={-1}
      aria-hidden
      testID="outside-press"
    />
    {children}
  </Modal>
);
