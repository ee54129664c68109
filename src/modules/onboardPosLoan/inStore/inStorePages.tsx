/*
 * Holds the screens of a loan at a till: amount, approval, barcode and completed purchase. The
 * amount screen writes to the store and hands over to the application; the approval screen leads
 * on to the offers; the barcode screen leads to the completed purchase. They share the onboarding
 * state in the store and the note in loanAtTill, which is cleared when the barcode is left or the
 * purchase is done.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { LoanBarcode } from '@/components/posLoan/inStore/LoanBarcode';
import { PosLoanInStoreApprovalPresentation } from '@/components/posLoan/inStore/PosLoanInStoreApprovalPresentation';
import { LoanBarcodeView } from '@/components/posLoan/inStore/PosLoanInStoreBarcodePresentation';
import { PosLoanInStoreLoanAmountPresentation } from '@/components/posLoan/inStore/PosLoanInStoreLoanAmountPresentation';
import { PosLoanInStoreLoanDisclosure } from '@/components/posLoan/inStore/PosLoanInStoreLoanDisclosure';
import { PosLoanInStorePurchaseComplete } from '@/components/posLoan/inStore/PosLoanInStorePurchaseComplete';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { loanAtTill } from '@/domain/posLoan/loansInTab';
import {
  selectPosLoanIdV2,
  updatePosLoanLoanAmount,
} from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectPosLoanAmountFromResponseV2,
  selectPosLoanApprovedLoanTaxAmountV2,
} from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { OtherAmountButton } from './OtherAmountButton';

/** Where a loan at a shop's till begins. */
export function PosLoanInStoreLoanAmountScreen() {
  const dispatch = useAppDispatch();
  const { open } = useNextPosLoanPage();
  const isSignedIn = useAppSelector(selectUserId) !== '';
  // Kept here while the shopper changes it. The store learns of the amount only when the button is
  // pressed.
  const [loanAmount, setLoanAmount] = useState(0);
  return (
    <PosLoanInStoreLoanAmountPresentation
      loanAmount={loanAmount}
      onLoanAmountChange={setLoanAmount}
      buttonText={templateTs1('posLoanOnboardingNext')}
      disclosure={<PosLoanInStoreLoanDisclosure />}
      onPress={() => {
        // The store takes the amount as text, so 250 goes in as '250'. It is dispatched before the
        // next page opens, so that page already finds it there.
        dispatch(updatePosLoanLoanAmount(String(loanAmount)));
        open({
          name: isSignedIn
            ? 'PosLoanOnboardingStartApplicationScreen'
            : 'PosLoanOnboardingStartPasswordlessScreen',
        });
      }}
    />
  );
}

/** Tells what was approved before its offers are shown. */
export function PosLoanInStoreApprovalScreen() {
  const { open } = useNextPosLoanPage();
  // What draws the barcode is large, and comes while the shopper still chooses an offer.
  useEffect(() => void LoanBarcodeView.preload(), []);
  // A missing tax is shown as 0, while the amount is passed on as the selector gives it.
  // OtherAmountButton decides for itself whether it appears, so no condition is needed here.
  return (
    <PosLoanInStoreApprovalPresentation
      posLoanAmount={useAppSelector(selectPosLoanAmountFromResponseV2)}
      tax={useAppSelector(selectPosLoanApprovedLoanTaxAmountV2) ?? 0}
      onContinue={() => open({ name: 'PosLoanOnboardingOfferSelectionScreen' })}
    >
      <OtherAmountButton />
    </PosLoanInStoreApprovalPresentation>
  );
}

/**
 * Ties the route's parameters to the shared list of screens, so a change of loanId there shows up
 * here as a type error.
 */
type BarcodeProps = NativeStackScreenProps<PosLoanOnboardingScreens, 'PosLoanInStoreBarcodeScreen'>;

/** With what an accepted loan pays at the till. */
export function PosLoanInStoreBarcodeScreen({ route }: BarcodeProps) {
  const { open, openError } = useNextPosLoanPage();
  // Only the fallback: a loanId that came with the route wins, so the page can show a loan other
  // than the one in the onboarding state.
  const posLoanId = useAppSelector(selectPosLoanIdV2);
  // The function forget is passed bare, so it can't count on being called as a method of
  // loanAtTill. A used barcode opens the purchase page, and a failure goes to the same openError
  // as elsewhere in the onboarding.
  return (
    <LoanBarcode
      loanId={route.params?.loanId ?? posLoanId}
      onLeave={loanAtTill.forget}
      onUsed={() => open({ name: 'PosLoanInStorePurchaseCompleteScreen' })}
      onFailed={openError}
    />
  );
}

/** The shopper has paid, and the partner's page learns with what loan. */
export function PosLoanInStorePurchaseCompleteScreen() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  return (
    <PosLoanInStorePurchaseComplete
      onDone={() => {
        // The note is cleared before the exit, so whatever exitOnboarding sets off no longer finds
        // this loan at the till.
        loanAtTill.forget();
        exitOnboarding();
      }}
    />
  );
}
