import { useHeaderHeight } from '@react-navigation/elements';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectIsWirelessUser } from '@/core/enrollments/enrollmentSelectors';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import { ActivationHeader } from './ActivationHeader';
import './strings';

const TEST_ID = 'e-sim-incompatible';

/** The plan would be of no use on this device, so it isn't sold here. Who has one needs another device for it. */
export const ESimIncompatibleScreen = ({ navigation }: { navigation: WirelessNavigation }) => {
  const hasPlan = useAppSelector(selectIsWirelessUser);
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      footer={
        <Button
          color="productWireless"
          onPress={() => leaveScreen(navigation, 'go-to-parent')}
          analytics={['WirelessESimIncompatibleContinueButton']}
          testID={`${TEST_ID}-continue-button`}
        >
          {templateTs1('continue')}
        </Button>
      }
      testID={`${TEST_ID}-screen`}
    >
      <ActivationHeader
        icon="AccountSupport"
        title={templateTs1('wirelessESimIncompatibleHeaderTitle')}
        subtitle={templateTs1(
          hasPlan
            ? 'wirelessESimIncompatibleHolderSubtitle'
            : 'wirelessESimIncompatibleHeaderSubtitle',
        )}
        testID={`${TEST_ID}-header`}
      />
    </ScrollLayout>
  );
};
