import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import './gigsStrings';

export const TransferInProgressScreen = ({ navigation }: { navigation: WirelessNavigation }) => (
  <Confirmation
    icon="GenericMobilePhone"
    product="Wireless"
    title={templateTs1('wirelessTransferInProgressTitle')}
    subtitle={templateTs1('wirelessTransferInProgressText')}
    footer={
      <Button
        color="productWireless"
        onPress={() => navigation.reset({ index: 0, routes: [{ name: 'WirelessLanding' }] })}
        analytics={['WirelessTransferInProgressContinue']}
        testID="transfer-in-progress-continue-button"
      >
        {templateTs1('wirelessTransferInProgressContinueButton')}
      </Button>
    }
    testID="transfer-in-progress-screen"
  />
);
