/*
 * Shows the Apple Pay button on iOS and nothing elsewhere. Without a buttonType it counts as PLAIN
 * and reads "Apple Pay"; any other type reads "Add money with Apple Pay".
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletButtonProps } from '@/platform/deviceWallet/WalletButtonProps';
import { isIOS } from '@/platform/os/isIOS';
import { WalletButton } from './WalletButton';
import '../strings';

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
