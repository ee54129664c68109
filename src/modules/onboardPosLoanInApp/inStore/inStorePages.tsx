import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { LoadedLoan } from '@/components/posLoan/inApp/LoadedLoan';
import { LoanBarcode } from '@/components/posLoan/inStore/LoanBarcode';
import { PosLoanInStoreApprovalPresentation } from '@/components/posLoan/inStore/PosLoanInStoreApprovalPresentation';
import { LoanBarcodeView } from '@/components/posLoan/inStore/PosLoanInStoreBarcodePresentation';
import { PosLoanInStoreLoanAmountPresentation } from '@/components/posLoan/inStore/PosLoanInStoreLoanAmountPresentation';
import { PosLoanInStorePurchaseComplete } from '@/components/posLoan/inStore/PosLoanInStorePurchaseComplete';
import { APP } from '@/components/posLoan/inStore/useLoanBarcode';
import {
  CODE_QUERY_PARAM_KEY,
  LOAN_AMOUNT_QUERY_PARAM_KEY,
  POS_LOAN_SHOPPER_CONTEXT_KEY,
  SHARE_PROFILE_QUERY_PARAM_KEY,
  TRANSACTION_ID_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import type { OnboardingRecord } from '@/core/onboarding/OnboardingState';
import { selectOnboardingState, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { updatePosLoanId, updatePosLoanLoanAmount } from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { inAppLoanAtTill } from '@/domain/posLoan/loansInTab';
import type { InAppLoanRoutes } from '../routes';
import { useLeaveLoan } from '../useLeaveLoan';
import { useNextLoanPage } from '../useNextLoanPage';
import '../strings';

/** Where a loan at a shop's till begins. Whoever lets the shop tell who they are signs in there. */
export function PosLoanInStoreLoanAmountScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const loan = useNextLoanPage();
  const getOnboarding = useLazySelector(selectOnboardingState);
  const hasSignedIn = useAppSelector(selectUserId) !== '';
  const [loanAmount, setLoanAmount] = useState(0);
  const goOn = () => {
    dispatch(updatePosLoanLoanAmount(String(loanAmount)));
    // It is a new loan, whatever was applied for before.
    dispatch(updatePosLoanId(''));
    const onboarding = getOnboarding();
    if (hasSignedIn) {
      loan.navigation.navigate('StartPosLoanApplicationScreen', { isAnother: true });
    } else if (onboarding.shareProfile?.toLowerCase() === 'y') {
      navigation.navigate('PosLoanOAuthCallback', toPartnerSignIn(onboarding));
    } else {
      navigation.navigate('Onboarding', {
        screen: 'StartPhonePasswordlessOnboardingScreen',
        params: { phoneNumber: '' },
      });
    }
  };
  return (
    <PosLoanInStoreLoanAmountPresentation
      loanAmount={loanAmount}
      onLoanAmountChange={setLoanAmount}
      buttonText={templateTs1('posLoanOnboardingContinue')}
      onPress={goOn}
    />
  );
}

/** The partner's service learns of the shopper what they let it. */
const toPartnerSignIn = (onboarding: OnboardingRecord) => ({
  productIntent: onboarding.productIntent?.split(',') ?? [],
  partner: onboarding.partner ?? Partner.GROVANE_SHOPPER_LOAN_INSTORE,
  additionalSearchParams: `${new URLSearchParams({
    [CODE_QUERY_PARAM_KEY]: onboarding.posLoanOnboardingAuthCode ?? '',
    [SHARE_PROFILE_QUERY_PARAM_KEY]: onboarding.shareProfile?.toLowerCase() ?? '',
    [LOAN_AMOUNT_QUERY_PARAM_KEY]: onboarding.posLoanLoanAmount ?? '',
    [POS_LOAN_SHOPPER_CONTEXT_KEY]: 'POS_LOAN_INSTORE',
    [TRANSACTION_ID_QUERY_PARAM_KEY]: onboarding.transactionId ?? '',
  })}`,
});

/** Tells what was approved before its offers are shown. */
export function PosLoanInStoreApprovalScreen() {
  const { navigation } = useNextLoanPage();
  // What draws the barcode is large, and comes while the shopper still chooses an offer.
  useEffect(() => void LoanBarcodeView.preload(), []);
  return (
    <LoadedLoan>
      {({ loan_amount, approved_loan_tax_amount = 0 }) => (
        <PosLoanInStoreApprovalPresentation
          posLoanAmount={loan_amount}
          tax={approved_loan_tax_amount}
          onContinue={() => navigation.navigate('PosLoanOnboardingOfferSelectionScreen')}
        />
      )}
    </LoadedLoan>
  );
}

type BarcodeProps = { route: RouteProp<InAppLoanRoutes, 'PosLoanInStoreBarcodeScreen'> };

/** With what an accepted loan pays at the till. */
export function PosLoanInStoreBarcodeScreen({ route }: BarcodeProps) {
  const posLoanId = useAppSelector(selectPosLoanId);
  const { navigation, openError } = useNextLoanPage();
  const leave = useLeaveLoan();
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  useEffect(() => {
    if (posLoanId) inAppLoanAtTill.keep(posLoanId);
  }, [posLoanId]);
  return (
    <LoanBarcode
      keeper={APP}
      loanId={posLoanId}
      onUsed={() => navigation.navigate('PosLoanInStorePurchaseCompleteScreen')}
      onFailed={openError}
      onLeave={() => {
        inAppLoanAtTill.forget();
        if (isSignedIn) void leave();
      }}
      footer={
        route.params?.isFoundAgain ? (
          <AnotherLoan onPress={() => navigation.navigate('PosLoanInStoreLoanAmountScreen')} />
        ) : undefined
      }
    />
  );
}

const AnotherLoan = ({ onPress }: { onPress: () => void }) => (
  <>
    <Text variant="body-s-regular" color="contentSecondary" textAlign="center" marginBottom="s">
      {templateTs1('posLoanUnspentNote')}
    </Text>
    <Button
      variant="tertiary"
      color="productLoans"
      onPress={onPress}
      analytics={['PosLoanInStoreAnotherLoanButton']}
      testID="pos-loan-in-store-another-loan"
    >
      {templateTs1('posLoanUnspentOther')}
    </Button>
  </>
);

/** The shopper has paid, and the partner's page learns with what loan. */
export function PosLoanInStorePurchaseCompleteScreen() {
  const leave = useLeaveLoan();
  // Also where the loan itself couldn't be read.
  return <PosLoanInStorePurchaseComplete onDone={() => leave({ manualStatus: 'APPROVED' })} />;
}
