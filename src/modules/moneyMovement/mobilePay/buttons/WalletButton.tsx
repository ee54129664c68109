/*
 * Draws a wallet's native button if this build has one, and otherwise a pressable row with the
 * given icon and label. Both get the same size and testID, and the caller's style comes last, so
 * it wins over the defaults.
 */
import { StyleSheet } from 'react-native';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { nativeWalletButton } from '@/platform/deviceWallet/nativeWalletButton';
import type {
  WalletButtonName,
  WalletButtonProps,
} from '@/platform/deviceWallet/WalletButtonProps';

/**
 * Looked up once, when the module loads: a component made anew on each render would be unmounted
 * and mounted again every time.
 */
const NATIVE_BUTTONS = {
  ApplePayButton: nativeWalletButton('ApplePayButton'),
  GooglePayButton: nativeWalletButton('GooglePayButton'),
};

const styles = StyleSheet.create({ button: { width: '100%', height: 44 } });

type Props = WalletButtonProps & { name: WalletButtonName; icon: IconName; label: string };

/** The wallet's own button, or one like it where the wallet is only played. */
export function WalletButton({ name, icon, label, style, ...button }: Props) {
  // The native button draws its own face, so icon and label serve only the fallback below.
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
