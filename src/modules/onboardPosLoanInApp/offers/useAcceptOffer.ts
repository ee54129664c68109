import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { isReplyLost } from '@/core/api/lostReply';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAcceptManyTermsAndConditionsMutation } from '@/domain/onboarding/terms';
import { DOWN_PAYMENT_DECLINED, type PosLoanOffer } from '@/domain/posLoan/endpoints';
import { selectInAppLoanHeld } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { toPaymentDetails } from '@/domain/posLoan/inApp/loanAccounts';
import { useAcceptLoan } from '@/domain/posLoan/inApp/loanSteps';
import { isLate, isLeft } from '@/domain/posLoan/inApp/useAwaitLoan';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { useNextLoanPage } from '../useNextLoanPage';
import './strings';

type Choice = {
  offer: PosLoanOffer;
  account: TransferAccount;
  isAutopayOn: boolean;
  /** The customer's copy of the agreement on autopay. */
  agreement?: TermsReference;
};

/** Takes the loan, once however often it is pressed, and goes on with what became of it. */
export function useAcceptOffer() {
  const dispatch = useAppDispatch();
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  const [acceptTerms] = useAcceptManyTermsAndConditionsMutation();
  const acceptLoan = useAcceptLoan(posLoanId);
  const getHeld = useLazySelector(selectInAppLoanHeld);
  const { navigation, openNext } = useNextLoanPage();
  const runAlone = useOneAtATime();
  const [isAccepting, setIsAccepting] = useState(false);

  const tell = (subheaderText: string, headerText = templateTs1('posLoanNotTakenTitle')) =>
    dispatch(showErrorModal({ headerText, subheaderText, product: 'Loans' }));
  const tellInDoubt = () =>
    tell(templateTs1('posLoanMaybeTakenText'), templateTs1('posLoanMaybeTakenTitle'));

  const explain = (error: unknown) => {
    if (isLeft(error)) return;
    if (readMember(error, 'data', 'type') === DOWN_PAYMENT_DECLINED) {
      return navigation.navigate('PosLoanOnboardingDebitDeclinedScreen');
    }
    if (isReplyLost(error) || isLate(error)) return tellInDoubt();
    const refusal = { subheaderText: templateTs1('posLoanNotTakenText') };
    const explanation = explainFailure(error, undefined, refusal);
    tell(explanation?.subheaderText ?? refusal.subheaderText, explanation?.headerText);
  };

  const send = async ({ offer, account, isAutopayOn, agreement }: Choice) => {
    // Nobody agrees to what they can't read.
    const isReadable = !isAutopayOn || agreement !== undefined;
    const documents = isAutopayOn && agreement ? [agreement] : [];
    const tcs =
      isReadable &&
      (await acceptTerms(documents.map(({ name, version }) => ({ name, version })))).data;
    if (!tcs) {
      // An earlier try may have taken it.
      return getHeld() === 'none'
        ? tell(templateTs1('posLoanAutopayTermsFailedText'))
        : tellInDoubt();
    }
    const loan = await acceptLoan({
      selected_offer_id: offer.offer_id,
      payment_method: { details: toPaymentDetails(account), autopay_enabled: isAutopayOn },
      tcs,
    });
    openNext(loan);
  };
  const accept = (choice: Choice) =>
    runAlone(async () => {
      setIsAccepting(true);
      await send(choice).catch(explain);
      setIsAccepting(false);
    });
  return { accept, isAccepting };
}
