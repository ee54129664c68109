import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { TamloCameraInitializingScreen } from '@/components/camera/TamloCameraInitializingScreen';
import { TamloCardFrozenScreen } from './outcome/TamloCardFrozenScreen';
import { TamloErrorScreen } from './outcome/TamloErrorScreen';
import type { TamloQRScreens } from './routes';
import { TamloCameraScreen } from './TamloCameraScreen';
import { useTamloScreen } from './useTamloScreen';

export type TamloScreenProps = NativeStackScreenProps<TamloQRScreens, 'PayWithVANTUScreen'>;

/** The one screen on which a payment goes from the camera to its end. */
export const TamloScreen = (props: TamloScreenProps) => (
  <Box flex={1} backgroundColor="backgroundPrimary">
    <TamloView {...props} />
  </Box>
);

function TamloView({ navigation }: TamloScreenProps) {
  const status = useTamloScreen(navigation);
  switch (status) {
    case 'CAMERA_INITIALIZING':
      return <TamloCameraInitializingScreen />;
    case 'CAMERA':
    case 'PAIRING':
    case 'POLLING':
    case 'SUCCESS':
      return <TamloCameraScreen navigation={navigation} />;
    case 'CARD_FROZEN':
      return <TamloCardFrozenScreen navigation={navigation} />;
    case 'ERROR':
    case 'CANCELLED':
    case 'REFUSED':
    case 'TIMED_OUT':
    case 'CAMERA_ERROR':
      return <TamloErrorScreen navigation={navigation} reason={status} />;
    default:
      return null;
  }
}
