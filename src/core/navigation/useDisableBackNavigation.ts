import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { useHardwareBack } from 'vantu-ui/overlay/useHardwareBack';

/** What the ways back do to the stack: the back button, and a browser's, which restores an older state. */
const STEPS_BACK = ['GO_BACK', 'POP', 'RESET'];

/** Keeps the customer on a page that has only one way, which is on. */
export function useDisableBackNavigation(disabled = true) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useHardwareBack(disabled && isFocused);
  useLayoutEffect(() => {
    if (disabled) navigation.setOptions({ gestureEnabled: false, headerBackVisible: false });
  }, [disabled, navigation]);
  useEffect(() => {
    if (!disabled || !isFocused) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (STEPS_BACK.includes(event.data.action.type)) event.preventDefault();
    });
  }, [disabled, isFocused, navigation]);
}
