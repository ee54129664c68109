import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoanBarcode } from '@/components/posLoan/inStore/LoanBarcode';
import { PosLoanInStorePurchaseComplete } from '@/components/posLoan/inStore/PosLoanInStorePurchaseComplete';
import { APP } from '@/components/posLoan/inStore/useLoanBarcode';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { landOn, PAY_LATER_LANDING } from '@/core/navigation/landOn';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterRoutes } from '../routes';
import './strings';

type Props<Name extends keyof PayLaterRoutes> = NativeStackScreenProps<PayLaterRoutes, Name>;

/** For customers who come back to a loan that has yet to pay at the till. */
export function PosLoanInStoreBarcodeScreen(props: Props<'PosLoanInStoreBarcodeScreen'>) {
  const { navigation, route } = props;
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (failure) {
    return (
      <ScrollLayout testID="pos-loan-barcode">
        <LoadFailedCard
          title={templateTs1('payLaterBarcodeFailed')}
          error={failure.error}
          onRetry={() => setFailure(undefined)}
          testID="pos-loan-barcode-failed"
        />
      </ScrollLayout>
    );
  }
  return (
    <LoanBarcode
      keeper={route.params.isFromApp ? APP : undefined}
      isFromLink={!route.params.isFromApp}
      isReturn
      loanId={route.params.loanId}
      onUsed={() => navigation.replace('PosLoanInStorePurchaseCompleteScreen')}
      onFailed={(error) => setFailure({ error })}
      onLeave={navigation.goBack}
    />
  );
}

export const PosLoanInStorePurchaseCompleteScreen = ({
  navigation,
}: Props<'PosLoanInStorePurchaseCompleteScreen'>) => (
  <PosLoanInStorePurchaseComplete onDone={() => landOn(navigation, PAY_LATER_LANDING)} />
);
