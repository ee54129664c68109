import { Text } from 'vantu-ui/atoms/Text';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { useQRDimensions } from '@/components/useQRDimensions';
import { QRCodeWithProfile, type QRCodeWithProfileProps } from './QRCodeWithProfile';

interface QRCodeProps
  extends Pick<QRCodeWithProfileProps, 'value' | 'name' | 'lastName' | 'monogramColor' | 'testID'> {
  userName: string;
  qrSubText: string;
}

/** The page that the customer holds up to be paid. */
export function QRCode({ userName, qrSubText, ...code }: QRCodeProps) {
  const { qrWidth } = useQRDimensions({ qrMargin: 'xxl' });
  return (
    <>
      <CopyHeader title={userName} alignCenter testID={`${code.testID}-header`} />
      <QRCodeWithProfile {...code} qrSize={qrWidth} />
      <Text variant="body-s-regular" color="contentSecondary" textAlign="center" margin="l">
        {qrSubText}
      </Text>
    </>
  );
}
