import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PosLoanInStoreBarcodePresentation } from './PosLoanInStoreBarcodePresentation';
import './strings';
import { type BarcodeOptions, useLoanBarcode } from './useLoanBarcode';

type Props = BarcodeOptions & {
  loanId?: string;
  /** The barcode has expired, and the customer has gone on to where there are new ones. */
  onLeave?: () => void;
  footer?: ReactNode;
};

/** The barcode of an accepted loan, until a till has taken it. */
export function LoanBarcode({ loanId, onLeave, footer, ...options }: Props) {
  const { barcode, isExpired, isLoading } = useLoanBarcode(loanId, options);
  const isFocused = useIsFocused();
  useLoader({
    isLoading: isLoading && isFocused,
    loadingText: { title: templateTs1('posLoanBarcodeLoading') },
    variant: 'opaque',
    iconColor: 'productLoansPrimary',
  });
  useEndsWaiting();
  return (
    <PosLoanInStoreBarcodePresentation
      barcodeValue={barcode?.grovane_barcode_reference_id}
      amount={barcode?.loan_amount}
      expiration={barcode?.expiration}
      isExpired={isExpired}
      footer={footer}
      onGoBackPress={() => {
        openUrlInBrowser(config.VANTU_INSTORE_LOAN_ONBOARDING_URL_V2);
        onLeave?.();
      }}
    />
  );
}
