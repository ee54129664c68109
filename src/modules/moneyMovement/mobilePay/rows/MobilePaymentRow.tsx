/*
 * Turns the state of the transfer sheet and the caller's props into one set of row props, then
 * hands them to the row of the platform's wallet. On a platform that is neither iOS nor Android it
 * renders nothing.
 */
import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';
import { useTransferSheet } from '../../sheets/TransferSheetContext';
import { ApplePayTransferRow } from './ApplePayTransferRow';
import { GooglePayTransferRow } from './GooglePayTransferRow';
import type { WalletRowProps } from './WalletTransferRow';

interface MobilePaymentRowProps extends Pick<WalletRowProps, 'error' | 'testID'> {
  baseRowAnalyticsProperties?: WalletRowProps['baseAnalyticsProperties'];
  isMobilePaySelected: boolean;
  handleMobilePayRowSelected: () => void;
}

/** The wallet of this phone, among the ways to add money. */
export function MobilePaymentRow(props: MobilePaymentRowProps) {
  const { product, isTransferRequestLoading } = useTransferSheet();
  // Built once for both wallets, so they can differ only in the name of their callback. The row is
  // disabled while a transfer request is under way.
  const row: WalletRowProps = {
    isSelected: props.isMobilePaySelected,
    baseAnalyticsProperties: props.baseRowAnalyticsProperties,
    borderBottom: true,
    error: props.error,
    disabled: isTransferRequestLoading,
    product,
    testID: props.testID,
  };
  const select = props.handleMobilePayRowSelected;
  if (isIOS()) return <ApplePayTransferRow {...row} onApplePaySelected={select} />;
  return isAndroid() ? <GooglePayTransferRow {...row} onGooglePaySelected={select} /> : null;
}
