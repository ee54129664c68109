import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuToVantuQRCodeLabel: 'QR code',
  vantuToVantuQRCodeFailed: 'We couldn’t load your code',
  vantutoVantuReadyToUseHeader: 'You’re ready to send and get money',
  vantuToVantuReadyToUseButton: 'Send money',
});
