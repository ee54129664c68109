import { StyleSheet } from 'react-native';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { templateTs1 } from '@/core/strings/templateTs1';
import { nativeWalletButton } from '@/platform/deviceWallet/nativeWalletButton';
import type {
  WalletButtonName,
  WalletButtonProps,
} from '@/platform/deviceWallet/WalletButtonProps';
import { isAndroid, isIOS } from '@/platform/os';
import './strings';

interface MobilePaymentButtonProps {
  handlePayPress: () => void;
  testID: string;
}

/** Opens the wallet of this phone. */
export const MobilePaymentButton = ({ handlePayPress, testID }: MobilePaymentButtonProps) =>
  isIOS() ? (
    <ApplePayButton buttonType="ADD_MONEY" onPress={handlePayPress} testID={testID} />
  ) : (
    <GooglePayButton onPress={handlePayPress} testID={testID} />
  );

export const ApplePayButton = ({ buttonType = 'PLAIN', ...button }: WalletButtonProps) =>
  isIOS() ? (
    <WalletButton
      {...button}
      buttonType={buttonType}
      name="ApplePayButton"
      icon="MoneyMovementsApplePay"
      label={templateTs1(buttonType === 'PLAIN' ? 'applePayButtonPlain' : 'applePayButtonAddMoney')}
    />
  ) : null;

export const GooglePayButton = (button: Omit<WalletButtonProps, 'buttonType'>) =>
  isAndroid() ? (
    <WalletButton
      {...button}
      name="GooglePayButton"
      icon="MoneyMovementsGooglePay"
      label={templateTs1('googlePayButton')}
    />
  ) : null;

const NATIVE_BUTTONS = {
  ApplePayButton: nativeWalletButton('ApplePayButton'),
  GooglePayButton: nativeWalletButton('GooglePayButton'),
};

const styles = StyleSheet.create({ button: { width: '100%', height: 44 } });

type Props = WalletButtonProps & { name: WalletButtonName; icon: IconName; label: string };

/** The wallet's own button, or one like it where the wallet is only played. */
function WalletButton({ name, icon, label, style, ...button }: Props) {
  const NativeButton = NATIVE_BUTTONS[name];
  if (NativeButton) return <NativeButton {...button} style={[styles.button, style]} />;
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="xs"
      borderRadius={22}
      backgroundColor="white"
      accessibilityRole="button"
      style={[styles.button, style]}
      onPress={() => button.onPress()}
      testID={button.testID}
    >
      <VANTUIcon name={icon} size="m" color="contentPrimaryDark" />
      <Text variant="title-s-bold" color="contentPrimaryDark">
        {label}
      </Text>
    </PressableContainer>
  );
}
