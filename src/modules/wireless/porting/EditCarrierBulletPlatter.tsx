import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import './strings';

const TEST_ID = 'edit-carrier-bullet-platter';

/** What has to be so before a number can move. */
export function EditCarrierBulletPlatter() {
  const navigation = useNavigation<WirelessNavigation>();
  return (
    <Box marginTop="s" marginHorizontal="s" testID={TEST_ID}>
      <Text
        variant="title-s-bold"
        color="contentPrimary"
        accessibilityRole="header"
        testID={`${TEST_ID}-title`}
      >
        {templateTs1('wirelessEditCarrierBulletPlatterTitle')}
      </Text>
      <Notice
        id={`${TEST_ID}-1`}
        icon="GenericNoFees"
        color="productWirelessPrimary"
        title={templateTs1('wirelessEditCarrierCancelDisclaimerTitle')}
        subtitle={templateTs1('wirelessEditCarrierCancelDisclaimerSubtitle')}
      />
      <Notice
        id={`${TEST_ID}-2`}
        icon="GenericMobilePhone"
        title={templateTs1('wirelessEditCarrierUnlockedDeviceDisclaimerTitle')}
        subtitle={templateTs1('wirelessEditCarrierUnlockedDeviceDisclaimerSubtitle')}
        link={
          <InlineLink
            product="Wireless"
            underline={false}
            onPress={() => navigation.navigate('CarrierLockInfo')}
            testID={`${TEST_ID}-2-learn-how-to-check`}
          >
            {templateTs1('wirelessEditCarrierLearnHowToCheckDeviceLock')}
          </InlineLink>
        }
      />
    </Box>
  );
}

interface NoticeProps {
  id: string;
  icon: IconName;
  color?: ColorKey;
  title: string;
  subtitle: string;
  link?: ReactNode;
}

const Notice = ({ id, icon, color, title, subtitle, link }: NoticeProps) => (
  <SmallCell
    accessible={false}
    chevron={false}
    LeftmostColumn={<VANTUIcon name={icon} color={color} size="sxl" testID={`${id}-icon`} />}
    leftColumnPrimaryLabel={{ text: title, color: 'contentPrimary' }}
    multilinePrimaryLabel
    LeftColumnSecondary={
      <Text variant="title-xs-regular" color="contentTertiary" testID={`${id}-subtitle`}>
        {subtitle} {link}
      </Text>
    }
    testID={id}
  />
);
