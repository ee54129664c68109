/*
 * Gathers the account numbers, profile and bank, turns them into a sheet, and shares that sheet as
 * a PDF. The sheet is derived anew on each render, so the preview and the shared file come from
 * the same facts. Only the sharing flag is state of its own.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectBankingUserSponsorBank } from '@/domain/bankingUser/bankingUserSelectors';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
import { getPartnerBankLabel } from '@/domain/onboarding/getPartnerBankLabel';
import { sharePdf } from '@/platform/share/sharePdf';
import { useAccountNumbers } from '../useAccountNumbers';
import { toDirectDepositForm } from './toDirectDepositForm';
import { toPdf } from './toPdf';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'DirectDepositForm', teamTag: 'CORE_APP' });

/** The form for the customer's employer, once all that stands on it is known. */
export function useDirectDepositForm() {
  const dispatch = useAppDispatch();
  const runOneAtATime = useOneAtATime();
  const [isSharing, setIsSharing] = useState(false);
  const numbers = useAccountNumbers();
  const profile = useGetProfileUserQuery();
  // Its result isn't used here; the bank is read through the selector below.
  useBankingUserQuery();
  const bank = useAppSelector(selectBankingUserSponsorBank)?.short_code;

  const { routing_number: routingNumber, account_number: accountNumber } = numbers.checking ?? {};
  const { first_name, last_name } = profile.data ?? {};
  // Missing parts are dropped before joining, so a last name alone gives "Lee" without a leading
  // space.
  const name = [first_name, last_name].filter(Boolean).join(' ');
  // The bank isn't waited for: the sheet can appear without it and is built again when it changes.
  // Nor is a name required, only a loaded profile; an empty name leaves its line free for writing
  // by hand.
  const paper =
    profile.data && routingNumber && accountNumber
      ? toDirectDepositForm({ name, bank: getPartnerBankLabel(bank), routingNumber, accountNumber })
      : undefined;

  async function share() {
    if (!paper) return;
    setIsSharing(true);
    try {
      const title = templateTs1('directDepositFormTitle');
      await sharePdf(toPdf(title, paper), `${title}.pdf`);
    } catch (error) {
      // The error is logged for diagnosis, while the customer gets a modal that points to copying
      // the numbers instead.
      logger.error('The direct deposit form couldn’t be shared', { error });
      dispatch(
        showErrorModal({
          headerText: templateTs1('directDepositFormNotSharedHeader'),
          subheaderText: templateTs1('directDepositFormNotSharedText'),
          product: 'Cash',
        }),
      );
    } finally {
      // Runs after success and failure alike, or a failed attempt would leave the button loading.
      setIsSharing(false);
    }
  }
  return {
    query: { currentData: paper, isFetching: numbers.isFetching || profile.isFetching },
    label: templateTs1('directDepositFormLabel', { name, routingNumber, accountNumber }),
    // Asks for both again, whichever was lacking, and settles with their joint result.
    retry: () => Promise.all([numbers.refetch(), profile.refetch()]),
    isSharing,
    // The isSharing flag shows only after a render, so it can't by itself hold back a quick second
    // press; that is why presses go through runOneAtATime.
    share: () => runOneAtATime(share),
  };
}
