import { useContext } from 'react';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import { getKitString } from '../../text/getKitString';
import { IsNewestToastContext, type ToastWrapperProps } from './toastStack';

/**
 * In a browser the whole toast is one button, and a cross beside it stands in for the swipe. On an enlarged page it
 * stands below.
 */
export function PressableWrapper(props: ToastWrapperProps) {
  const { id, onClose, onDismiss, swipeEnabled, testID, children } = props;
  const isEnlarged = useIsEnlarged();
  const tabIndex = useContext(IsNewestToastContext) ? 0 : -1;
  return (
    <Box key={id} flexDirection={isEnlarged ? 'column' : 'row'} gap="tiny" marginHorizontal="m">
      <PressableContainer
        flex={isEnlarged ? undefined : 1}
        onPress={onClose}
        tabIndex={tabIndex}
        testID={`${testID}-toast`}
      >
        {children}
      </PressableContainer>
      {swipeEnabled ? (
        <PressableContainer
          alignSelf={isEnlarged ? 'flex-end' : undefined}
          width={48}
          minHeight={isEnlarged ? 48 : undefined}
          alignItems="center"
          justifyContent="center"
          borderRadius={16}
          backgroundColor="backgroundTertiary"
          accessibilityLabel={getKitString('dismiss')}
          onPress={onDismiss}
          tabIndex={tabIndex}
          testID={`${testID}-dismiss`}
        >
          <VANTUIcon name="GenericClose" size="l" color="primaryA" />
        </PressableContainer>
      ) : null}
    </Box>
  );
}

export { PressableWrapper as ToastWrapper };
