/*
 * Picks the wallet button by platform, with iOS as the only test made here. Everything else falls
 * to GooglePayButton, which itself draws nothing outside Android.
 */
import { isIOS } from '@/platform/os/isIOS';
import { ApplePayButton } from './ApplePayButton';
import { GooglePayButton } from './GooglePayButton';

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
