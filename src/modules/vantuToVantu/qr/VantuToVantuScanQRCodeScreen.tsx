/*
 * Offers two tabs: the customer's own code, or its placeholder while the user name is missing, and
 * the scanner. The scan state is held here, above the pager, because the pager unmounts the page
 * that is left; the scanner's page only reports texts and shows the verdict. Camera access lives
 * inside that page, so each visit to the tab starts the permission check afresh. The same user
 * name makes the customer's code and lets the scanner tell it from others.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useQRDimensions } from '@/components/useQRDimensions';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toSendLink } from '../links/personLinks';
import { MissingCode, QRCodeWithProfile, useOwnCode } from './ownCode';
import type { QRCodeWithProfileProps } from './QRCodeWithProfile';
import { QRScan } from './QRScan';
import { useScannedCode } from './useScannedCode';
import { ViewPager, ViewPagerItem } from './ViewPager';
import './strings';

/** Being paid by one's code, and paying by another's. The camera is asked for only on its tab. */
export function VantuToVantuScanQRCodeScreen() {
  const { username, monogram, isFetching, refetch } = useOwnCode();
  // forget runs on a change of tab. It drops the verdict and the accepted link, and with the link
  // its pending timer, so a code accepted just before leaving the tab isn't opened.
  const { verdict, onScan, forget } = useScannedCode(username);
  const { qrWidth } = useQRDimensions({ qrMargin: 'xxl' });
  return (
    <ScrollLayout testID="vantu-to-vantu-qr-screen">
      <ViewPager
        options={[
          templateTs1('vantuToVantuMyQRCodeButton'),
          templateTs1('vantuToVantuQRScanButton'),
        ]}
        onPageChange={forget}
        containerProps={{ paddingTop: 'm' }}
        analytics={['VantuToVantuQRCodeTabs']}
        testID="vantu-to-vantu-qr-tabs"
      >
        <ViewPagerItem>
          {username ? (
            <QRCode
              {...monogram}
              value={toSendLink(username)}
              userName={`@${username}`}
              qrSubText={templateTs1('vantuToVantuQRSubText')}
              testID="vantu-to-vantu-my-code"
            />
          ) : (
            <MissingCode size={qrWidth} isFetching={isFetching} onRetry={refetch} />
          )}
        </ViewPagerItem>
        <ViewPagerItem>
          <QRScan onScan={onScan} verdict={verdict} />
        </ViewPagerItem>
      </ViewPager>
    </ScrollLayout>
  );
}

interface QRCodeProps
  extends Pick<QRCodeWithProfileProps, 'value' | 'name' | 'lastName' | 'monogramColor' | 'testID'> {
  /**
   * Shown as given, so the caller adds the @.
   */
  userName: string;
  qrSubText: string;
}

/** The page that the customer holds up to be paid. */
function QRCode({ userName, qrSubText, ...code }: QRCodeProps) {
  // Uses the same margin as the screen's own call, so the code and its skeleton are equally wide.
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
