import { Pressable, StyleSheet } from 'react-native';
import { BrowserLayer } from 'vantu-ui/overlay/BrowserLayer';
import { useLayerState } from 'vantu-ui/overlay/useLayerState';
import type { OutsidePressPortalProps } from './OutsidePressPortalProps';

/** The browser's form takes the keyboard's focus in, gives it back, and closes with Escape. */
export const OutsidePressPortal = (props: OutsidePressPortalProps) => (
  <BrowserLayer
    state={useLayerState(true)}
    onRequestClose={props.onOutsidePress}
    accessibilityLabel={props.accessibilityLabel}
  >
    <Pressable
      style={StyleSheet.absoluteFill}
      onPress={props.onOutsidePress}
      tabIndex={-1}
      aria-hidden
      testID="outside-press"
    />
    {props.children}
  </BrowserLayer>
);
