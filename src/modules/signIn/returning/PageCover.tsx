import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';
import { DialogsWaitContext } from 'vantu-ui/overlay/DialogsWaitContext';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hideAllBut } from '@/platform/hideAllBut';
import './strings';

export const CoveredPage = lazyScreen(() => import('./CoveredPage'), 'CoveredPage');

/**
 * Asks a customer who comes back to a browser's page for the passcode. The page lies below as they left it, with what
 * they had typed, and gets the focus back.
 */
export function PageCover() {
  const isCovered = useAppSelector(selectIsPageCovered);
  const layer = useRef<HostInstance>(null);
  useLayoutEffect(() => (isCovered ? hideAllBut(layer.current) : undefined), [isCovered]);
  return (
    <DialogsWaitContext value={false}>
      <DialogLayer
        visible={isCovered}
        variant="opaque"
        accessibilityLabel={templateTs1('passcodeSignInTitleNoName')}
        testID="page-cover"
      >
        <Box ref={layer} width="100%" height="100%" backgroundColor="backgroundPrimary">
          <CoveredPage />
        </Box>
      </DialogLayer>
    </DialogsWaitContext>
  );
}
