/*
 * Adds the texts of the code and scanner screens to the string table as an effect of being
 * imported, which is why the modules that show them import it without taking a name from it.
 */
import { addStrings } from '@/core/strings/stringTable';

// Keys are looked up by exact spelling: the ready header's has a small t in vantutoVantu, and its
// screen asks for it that way, so the two must change together.
addStrings({
  vantuToVantuQRCodeFailed: 'We couldn’t load your code',
  vantutoVantuReadyToUseHeader: 'You’re ready to send and get money',
  vantuToVantuReadyToUseButton: 'Send money',

  vantuToVantuMyQRCodeButton: 'My code',
  vantuToVantuQRScanButton: 'Scan',
  vantuToVantuQRSubText: 'Others on Tamlo can scan this code to pay you.',
  vantuToVantuQRScanHeader: 'Scan to pay',
  vantuToVantuQRScanHint: 'Hold the other person’s Tamlo code inside the frame.',
  vantuToVantuQRScanAccepted: 'Got it',
  vantuToVantuQRScanOwnCode: 'That’s your own code. Scan the code of the person you want to pay.',
  vantuToVantuQRScanForeignCode: 'That isn’t a Tamlo code for sending money.',

  vantuToVantuCameraPermissionHeader: 'Allow Tamlo to use the camera',
  vantuToVantuCameraPermissionReason: 'The camera reads the code of the person you want to pay.',
  vantuToVantuCameraPermissionDeclined:
    'To scan a code, turn on the camera for Tamlo in your settings.',
  vantuToVantuCameraOffHeader: 'The camera is turned off for Tamlo',
  vantuToVantuCameraFailedHeader: 'We couldn’t start the camera',
  vantuToVantuCameraAlternative: 'You can also go back and search for the person by username.',
  vantuToVantuCameraAllowButton: 'Allow camera',
  vantuToVantuCameraRetryButton: 'Try again',
});
