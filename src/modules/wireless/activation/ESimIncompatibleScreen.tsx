import { useHeaderHeight } from '@react-navigation/elements';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectIsWirelessUser } from '@/core/enrollments/enrollmentSelectors';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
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
      <CircleWell
        size="huge"
        color="productWirelessExtraDark"
        marginTop="m"
        testID={`${TEST_ID}-header-icon-circle-well`}
      >
        <VANTUIcon
          name="AccountSupport"
          size="xxl"
          color="productWirelessPrimary"
          testID={`${TEST_ID}-header-icon`}
        />
      </CircleWell>
      <CopyHeader
        title={templateTs1('wirelessESimIncompatibleHeaderTitle')}
        titleVariant="title-l-bold-corvel"
        subtitle={templateTs1(
          hasPlan
            ? 'wirelessESimIncompatibleHolderSubtitle'
            : 'wirelessESimIncompatibleHeaderSubtitle',
        )}
        subtitleColor="contentTertiary"
        testID={`${TEST_ID}-header`}
      />
    </ScrollLayout>
  );
};
