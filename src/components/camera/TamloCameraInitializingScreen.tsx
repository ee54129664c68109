import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Layout } from 'vantu-ui/templates/Layout';
import { useTrackTamloScreen } from '@/domain/wallet/useTrackTamloScreen';
import { useCheckCameraPermissionOnMount } from './useCheckCameraPermission';

const TEST_ID = 'tamlo-camera-initializing-screen';

/** Stands where the camera will be while the customer is asked for it. */
export function TamloCameraInitializingScreen({ screenContext }: { screenContext?: string }) {
  useCheckCameraPermissionOnMount();
  useTrackTamloScreen({ screenLogName: 'CameraInitializingScreen', screenContext });
  return (
    <AnimatedBox disabledEntering flex={1}>
      <Layout testID={TEST_ID}>
        <Box flex={1} alignItems="center" justifyContent="center">
          <LoaderDots size={20} testID={`${TEST_ID}-loader`} />
        </Box>
      </Layout>
    </AnimatedBox>
  );
}
