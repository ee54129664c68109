import { Box } from '../../atoms/Box';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { getKitString } from '../../strings/getKitString';
import { isIOS } from '../../utils/platform';
import { BADGE_BORDER } from './badgeBorder';
import { WalletMark } from './WalletMark';

type MobileWalletProps = Omit<PressableContainerProps, 'children'> & {
  testOnly_hovered?: boolean;
};

/** Adds a card to the wallet of the device. */
export const MobileWallet = (props: MobileWalletProps) => (
  <PressableContainer
    height={55}
    justifyContent="center"
    borderWidth={1}
    borderRadius={10}
    paddingHorizontal="s"
    style={BADGE_BORDER}
    {...props}
  >
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs">
      {isIOS ? <WalletMark /> : <VANTUIcon name="MoneyMovementsGooglePay" size="m" color="white" />}
      <Text variant="title-m-medium" color="white">
        {getKitString(isIOS ? 'appleWallet' : 'googleWallet')}
      </Text>
    </Box>
  </PressableContainer>
);
