import { useContext } from 'react';
import { PressableContainer } from '../../atoms/PressableContainer';
import { IsNewestToastContext, type ToastWrapperProps } from './toastStack';

/** In a browser the whole toast is one button. */
export const PressableWrapper = ({ id, onClose, testID, children }: ToastWrapperProps) => (
  <PressableContainer
    key={id}
    marginHorizontal="m"
    onPress={onClose}
    tabIndex={useContext(IsNewestToastContext) ? 0 : -1}
    testID={`${testID}-toast`}
  >
    {children}
  </PressableContainer>
);

export { PressableWrapper as ToastWrapper };
