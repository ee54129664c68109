/*
 * Shows a square frame with the live scanner in it, and under it a line of text that follows the
 * verdict on the last code read. The camera hook decides what stands in the frame: nothing while
 * access is being asked for, the scanner once it is granted, or a message with a retry button when
 * it is refused or unavailable. Texts go up through onScan and come back judged as verdict, so
 * nothing is judged here.
 */
import { useIsFocused } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { useQRDimensions } from '@/components/useQRDimensions';
import { openAppSettings } from '@/core/device/openAppSettings';
import { PermissionDeclinedModal } from '@/core/dialogs/PermissionDeclinedModal';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CodeScanner } from '@/platform/codeScanner/CodeScanner';
import { useCameraAccess } from './useCameraAccess';
import type { ScanVerdict } from './useScannedCode';
import './strings';

const logger = baseLogger.extend('VantuToVantuScanQRCodeScreen');

/**
 * Holds an entry for each ScanVerdict plus waiting, so a new verdict needs its own entry before
 * LOOKS can be indexed by it.
 */
const LOOKS = {
  waiting: { frame: 'borderPrimary', color: 'contentSecondary', text: 'vantuToVantuQRScanHint' },
  accepted: { frame: 'accentA', color: 'accentA', text: 'vantuToVantuQRScanAccepted' },
  own: { frame: 'accentE', color: 'accentE', text: 'vantuToVantuQRScanOwnCode' },
  foreign: { frame: 'accentE', color: 'accentE', text: 'vantuToVantuQRScanForeignCode' },
} as const;

const WITHOUT_CAMERA = {
  refused: { title: 'vantuToVantuCameraOffHeader', button: 'vantuToVantuCameraAllowButton' },
  unavailable: { title: 'vantuToVantuCameraFailedHeader', button: 'vantuToVantuCameraRetryButton' },
} as const;

interface QRScanProps {
  onScan: (text: string) => void;
  /** Of the last code that was read. */
  verdict?: ScanVerdict;
}

/** The page that reads another customer's code with the camera. */
export function QRScan({ onScan, verdict }: QRScanProps) {
  const { qrWidth } = useQRDimensions({ qrMargin: 'xxl' });
  const { access, showsRefusal, dismissRefusal, giveUp, askAgain } = useCameraAccess();
  // The scanner is mounted only while this screen has the focus, so it reads no codes from under
  // another screen. Access is kept meanwhile, so coming back needs no new request.
  const isFocused = useIsFocused();
  useBackPress(showsRefusal, dismissRefusal);
  const look = LOOKS[verdict ?? 'waiting'];
  // Null both while asking and once granted. When set, the message takes the frame and the hint
  // below is blanked, since there is no scanner to hold a code up to.
  const lack = access === 'refused' || access === 'unavailable' ? WITHOUT_CAMERA[access] : null;
  const onError = (error: unknown) => {
    logger.warn('Unable to scan with the camera', { error });
    // Access is then no longer granted, which unmounts the scanner; the retry button brings it
    // back through askAgain.
    giveUp();
  };
  return (
    <>
      <CopyHeader title={templateTs1('vantuToVantuQRScanHeader')} alignCenter testID="qr-scan" />
      <Box
        width={qrWidth}
        height={qrWidth}
        alignSelf="center"
        justifyContent="center"
        backgroundColor="backgroundSecondary"
        borderColor={look.frame}
        borderWidth={2}
        borderRadius={16}
        overflow="hidden"
        testID="qr-scan-frame"
      >
        {access === 'granted' && isFocused && <CodeScanner onRead={onScan} onError={onError} />}
        {lack && (
          <ListMessage
            title={templateTs1(lack.title)}
            text={templateTs1('vantuToVantuCameraAlternative')}
            buttonText={templateTs1(lack.button)}
            buttonColor="productCash"
            onPress={askAgain}
            analytics={['VantuToVantuCameraRetryButton']}
            testID="qr-scan-no-camera"
          />
        )}
      </Box>
      <Text
        variant="body-s-regular"
        color={look.color}
        textAlign="center"
        margin="l"
        aria-live="polite"
      >
        {lack ? '' : templateTs1(look.text)}
      </Text>
      <PermissionDeclinedModal
        isVisible={showsRefusal}
        product="Cash"
        header={templateTs1('vantuToVantuCameraPermissionHeader')}
        subHeader={templateTs1('vantuToVantuCameraPermissionDeclined')}
        onOpenSettingsPress={() => {
          // Access stays refused, so without this the dialog would still be up on return from the
          // settings.
          dismissRefusal();
          openAppSettings();
        }}
        onCancelPress={dismissRefusal}
      />
    </>
  );
}
