import { LoanCardPage } from '@/components/posLoan/offers/LoanCardPage';
import { useCardSubmission } from '@/core/cardData/useCardSubmission';
import { makePosLoanApplicationsDynamicVgsPath } from '@/core/cardData/vgsPaths';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAddPosLoanCardMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectPosLoanApplicationSelectedOfferV2 } from '@/domain/posLoan/posLoanSelectors';
import { usePayWith } from './usePayWith';
import './strings';

/** Adds a debit card, which then pays the loan. */
export function PosLoanOnboardingDebitCardEntryScreen() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const offer = useAppSelector(selectPosLoanApplicationSelectedOfferV2);
  const [addCard] = useAddPosLoanCardMutation();
  const payWith = usePayWith();
  const { send, isSending } = useCardSubmission({
    service: 'HALDEN',
    thing: templateTs1('loanMethodsThing'),
    product: 'Loans',
    onFailure: (error) =>
      posLoanOnboardingLogger.error(
        'Pay Later Onboarding - Failure - Failed to submit wallet device with unknown error',
        { error, posLoanId },
      ),
  });
  return (
    <LoanCardPage
      service="HALDEN"
      downPaymentAmount={offer?.down_payment_amount}
      isLoading={isSending}
      onSubmit={() =>
        send(
          makePosLoanApplicationsDynamicVgsPath(posLoanId),
          { application_id: posLoanId, role: 'BOTH' },
          async (submit) => payWith(await addCard({ posLoanId, submit }).unwrap()),
        )
      }
    />
  );
}
