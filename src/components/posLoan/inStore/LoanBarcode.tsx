import { useIsFocused } from '@react-navigation/native';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { PosLoanInStoreBarcodePresentation } from './PosLoanInStoreBarcodePresentation';
import { useLoanBarcode } from './useLoanBarcode';

type Props = { loanId?: string } & Parameters<typeof useLoanBarcode>[1];

/** The barcode of an accepted loan, until a till has taken it. */
export function LoanBarcode({ loanId, ...outcomes }: Props) {
  const { barcode, isExpired, isLoading } = useLoanBarcode(loanId, outcomes);
  const isFocused = useIsFocused();
  useLoader({
    isLoading: isLoading && isFocused,
    variant: 'opaque',
    iconColor: 'productLoansPrimary',
  });
  return (
    <PosLoanInStoreBarcodePresentation
      barcodeValue={barcode?.grovane_barcode_reference_id}
      amount={barcode?.loan_amount}
      expiration={barcode?.expiration}
      isExpired={isExpired}
      onGoBackPress={() => openUrlInBrowser(config.VANTU_INSTORE_LOAN_ONBOARDING_URL_V2)}
    />
  );
}
