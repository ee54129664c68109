/*
 * Shows the Google Pay button on Android and nothing elsewhere. Callers can't pass a buttonType,
 * since there is one label whatever the button is for.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletButtonProps } from '@/platform/deviceWallet/WalletButtonProps';
import { isAndroid } from '@/platform/os/isAndroid';
import { WalletButton } from './WalletButton';
import '../strings';

export const GooglePayButton = (button: Omit<WalletButtonProps, 'buttonType'>) =>
  isAndroid() ? (
    <WalletButton
      {...button}
      name="GooglePayButton"
      icon="MoneyMovementsGooglePay"
      label={templateTs1('googlePayButton')}
    />
  ) : null;
