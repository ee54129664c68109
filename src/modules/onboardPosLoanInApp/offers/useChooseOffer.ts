import { useState } from 'react';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { updatePosLoanOfferId, updatePosLoanTILUrl } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetInAppLoanDisclosureMutation,
  useLazyGetInAppLoanPaymentMethodsQuery,
} from '@/domain/posLoan/inApp/inAppLoanApi';
import {
  selectInAppLoanAccounts,
  selectInAppLoanOffer,
} from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { findPayingAccount } from '@/domain/posLoan/inApp/loanAccounts';
import { useNextLoanPage } from '../useNextLoanPage';
import './strings';

const logger = baseLogger.extend('Onboarding');

/** Gets ready what the review shows of an offer: its disclosure, and what pays it. */
export function useChooseOffer() {
  const dispatch = useAppDispatch();
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const getOffer = useLazySelector(selectInAppLoanOffer);
  const getAccounts = useLazySelector(selectInAppLoanAccounts);
  const [getDisclosure] = useGetInAppLoanDisclosureMutation();
  const [getMethods] = useLazyGetInAppLoanPaymentMethodsQuery();
  const { navigation } = useNextLoanPage();
  const runAlone = useOneAtATime();
  const [isChoosing, setIsChoosing] = useState(false);

  const prepare = async (offerId: string) => {
    const posLoanId = getPosLoanId() ?? '';
    const methods = getMethods({ posLoanId }, true);
    const { signed_url } = await getDisclosure({ pos_loan_id: posLoanId, offer_id: offerId })
      .unwrap()
      .catch((error) => {
        logger.error('Failed to get POS Loan TIL URL', { posLoanId, offerId });
        throw error;
      });
    dispatch(updatePosLoanTILUrl(signed_url));
    dispatch(updatePosLoanOfferId(offerId));
    // From the review they can be loaded again.
    const { isSuccess } = await methods;
    // What was chosen before may be gone. Whoever has something else chooses that there.
    navigation.navigate(
      isSuccess && !findPayingAccount(getOffer(), getAccounts())
        ? 'PosLoanOnboardingPaymentTypeSelectionScreen'
        : 'PosLoanOnboardingReviewScreen',
    );
  };
  const choose = (offerId: string) =>
    runAlone(async () => {
      setIsChoosing(true);
      await prepare(offerId).catch((error) => {
        const refusal = {
          headerText: templateTs1('posLoanDisclosureFailedTitle'),
          subheaderText: templateTs1('posLoanDisclosureFailedText'),
        };
        const explanation = explainFailure(error, undefined, refusal);
        dispatch(showErrorModal({ ...explanation, product: 'Loans' }));
      });
      setIsChoosing(false);
    });
  return { choose, isChoosing };
}
