import { useCardSubmission } from '@/core/cardData/useCardSubmission';
import { makePosLoanAccountDynamicVgsPath } from '@/core/cardData/vgsPaths';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkPayLaterCardMutation } from '@/domain/payLater/loanPaymentsApi';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import './strings';

/** Sends the card that was typed to the lender, through the vault. `onLinked` gets the card's id. */
export function useLinkDebitCard(loanId: string, onLinked: (id: string) => void) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const [linkCard] = useLinkPayLaterCardMutation();
  const { send, isSending } = useCardSubmission({
    service: 'HALDEN',
    thing: templateTs1('loanMethodsThing'),
    product: 'Loans',
    onFailure: (error) =>
      payLaterLogger.error('Pay Later Core - Failure - Submit Pay Later VGS Card Data', { error }),
  });
  const link = (address?: ApplicationAddress) => {
    const path = makePosLoanAccountDynamicVgsPath(accountId, loanId);
    return send(path, { role: 'BOTH', address }, async (submit) => {
      const id = await linkCard({ accountId, loanId, submit }).unwrap();
      payLaterLogger.info('Pay Later Core - Success - Submit Pay Later VGS Card Data');
      onLinked(id);
    });
  };
  return { link, isLinking: isSending };
}
