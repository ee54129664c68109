import { useState } from 'react';
import { useVgsSubmitDataLegacy } from '@/core/cardData/useVgsSubmitDataLegacy';
import { makePosLoanAccountDynamicVgsPath } from '@/core/cardData/vgsPaths';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { ApplicationAddress } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { refreshPaymentMethods } from '@/domain/payLater/loanPaymentsApi';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';

const FAILURE = 'Pay Later Core - Failure -';

/** Sends the card that was typed to the lender, through the vault. `onLinked` gets the card's id. */
export function useLinkDebitCard(loanId: string, onLinked: (id: string) => void) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const dispatch = useAppDispatch();
  const { submitVgs } = useVgsSubmitDataLegacy('HALDEN');
  const [isLinking, setIsLinking] = useState(false);
  const runAlone = useOneAtATime();

  async function send(address?: ApplicationAddress) {
    const session = await getSession();
    // No card data leaves the phone for somebody who isn't signed in.
    if (!session) throw new Error('There is no session to add a card with');
    const path = makePosLoanAccountDynamicVgsPath(accountId, loanId);
    const body = { role: 'BOTH', address };
    const sent = await submitVgs(path, session.token.accessToken, body);
    if (sent.showError) {
      const { errorTitle: headerText, errorMessage: subheaderText, requestId } = sent;
      payLaterLogger.error(`${FAILURE} Submit Pay Later VGS Card Data`, { requestId });
      const buttonText = templateTs1('ok');
      dispatch(showErrorModal({ headerText, subheaderText, buttonText, product: 'Loans' }));
      return;
    }
    payLaterLogger.info('Pay Later Core - Success - Submit Pay Later VGS Card Data');
    void refreshPaymentMethods(dispatch, { accountId, loanId });
    onLinked(sent.walletDeviceId);
  }

  const link = (address?: ApplicationAddress) =>
    runAlone(async () => {
      setIsLinking(true);
      try {
        await send(address);
      } catch (error) {
        payLaterLogger.error(`${FAILURE} Submit wallet device with unknown error`, { error });
        dispatch(showErrorModal({ product: 'Loans' }));
      } finally {
        setIsLinking(false);
      }
    });
  return { link, isLinking };
}
