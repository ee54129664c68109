import { HeaderHeightContext } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';

interface Props {
  title: string;
  onClose: () => void;
  children: ReactNode;
  testID: string;
}

/** A page of its own above the screen, which keeps what was typed there. */
export function StepUpFrame({ title, onClose, children, testID }: Props) {
  const { top } = useSafeInsets();
  return (
    <DialogLayer
      visible
      variant="opaque"
      onRequestClose={onClose}
      accessibilityLabel={title}
      testID={testID}
    >
      <Box style={StyleSheet.absoluteFill} backgroundColor="backgroundPrimary">
        <NavigationHeader title={title} canGoBack crossAsBack goBack={onClose} />
        <HeaderHeightContext value={HEADER_HEIGHT + top}>{children}</HeaderHeightContext>
      </Box>
    </DialogLayer>
  );
}
