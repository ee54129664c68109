import { useState } from 'react';
import { explainCardFailure } from '@/core/cardData/sendThroughVault';
import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { makePosLoanAccountDynamicVgsPath } from '@/core/cardData/vgsPaths';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { ApplicationAddress } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkPayLaterCardMutation } from '@/domain/payLater/loanPaymentsApi';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import './strings';

/** Sends the card that was typed to the lender, through the vault. `onLinked` gets the card's id. */
export function useLinkDebitCard(loanId: string, onLinked: (id: string) => void) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const dispatch = useAppDispatch();
  const { submit } = useVgsSubmitData({ service: 'HALDEN' });
  const [linkCard] = useLinkPayLaterCardMutation();
  const [isLinking, setIsLinking] = useState(false);
  const runAlone = useOneAtATime();

  async function send(address?: ApplicationAddress) {
    const session = await getSession();
    // No card data leaves the phone for somebody who isn't signed in.
    if (!session) throw new Error('There is no session to add a card with');
    const path = makePosLoanAccountDynamicVgsPath(accountId, loanId);
    const { accessToken } = session.token;
    const submitCard = () => submit(path, accessToken, { role: 'BOTH', address });
    const id = await linkCard({ accountId, loanId, submit: submitCard }).unwrap();
    payLaterLogger.info('Pay Later Core - Success - Submit Pay Later VGS Card Data');
    onLinked(id);
  }

  const link = (address?: ApplicationAddress) =>
    runAlone(async () => {
      setIsLinking(true);
      try {
        await send(address);
      } catch (error) {
        payLaterLogger.error('Pay Later Core - Failure - Submit Pay Later VGS Card Data', {
          error,
        });
        const explanation = explainCardFailure(error, templateTs1('loanMethodsThing'));
        const buttonText = templateTs1('ok');
        dispatch(showErrorModal({ ...explanation, buttonText, product: 'Loans' }));
      } finally {
        setIsLinking(false);
      }
    });
  return { link, isLinking };
}
