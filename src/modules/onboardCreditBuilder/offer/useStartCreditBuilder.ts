import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useProductsToCome } from '@/core/enrollments/useProductsToCome';
import { landOn } from '@/core/navigation/landOn';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingUserPlusStatusQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import {
  CreditBuilderUserPlusStatus,
  determineCreditBuilderPlusOnboardingStatus,
  isOpen,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import {
  useCreditBuilderCommandApplyMutation,
  useLazyGetCreditBuilderApplicationQuery,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import { CreditBuilderState } from '@/domain/creditBuilder/onboarding/endpoints';
import { useCreditBuilderStep } from '../useCreditBuilderStep';
import { CREDIT_BUILDER_LANDING } from '../useLeaveCreditBuilder';
import './strings';

const { plusUser, nonPlusDDConnected, nonPlusDDNotConnected } = CreditBuilderUserPlusStatus;

const BUTTON_TEXTS = {
  [plusUser]: 'creditBuilderInterstitialStart',
  [nonPlusDDConnected]: 'creditBuilderInterstitialGetPlus',
  [nonPlusDDNotConnected]: 'creditBuilderInterstitialDirectDeposit',
} as const;

/** What the offer's button does, and says: whoever lacks what the account takes is led to that first. */
export function useStartCreditBuilder() {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const plus = useGetBankingUserPlusStatusQuery(
    { userId },
    { skip: !hasChecking, refetchOnMountOrArgChange: true },
  );
  const { apply, isBusy } = useApply();
  useSkipForOwner();

  const start = async () => {
    if (!hasChecking) {
      return navigate('CrossSell', {
        screen: 'CreditBuilderInterstitialScreen',
        params: { returnToScreen: 'CreditInsights' },
      });
    }
    const record = plus.data ?? (await plus.refetch()).data;
    // Not knowing is no reason to send anybody elsewhere.
    if (!record) return dispatch(showErrorModal({ product: 'CreditBuilder' }));
    const status = determineCreditBuilderPlusOnboardingStatus(record);
    if (status === plusUser) return apply();
    if (status === nonPlusDDConnected) {
      return navigate('BankingSettings', { screen: 'BankingSettingsMenu' });
    }
    return navigate('BankingSettings', { screen: 'DirectDeposit', params: { isChildFlow: true } });
  };

  const known = plus.data && determineCreditBuilderPlusOnboardingStatus(plus.data);
  const buttonText = hasChecking
    ? BUTTON_TEXTS[known ?? plusUser]
    : 'creditBuilderInterstitialChecking';
  return {
    start,
    isBusy: isBusy || (hasChecking && plus.isLoading),
    buttonText: templateTs1(buttonText),
  };
}

/** Applies, or goes on with the application that is open. */
function useApply() {
  const userId = useAppSelector(selectUserId);
  const hasHadAccount = useAppSelector(selectCreditBuilderIds) !== undefined;
  const isOnItsWay = useProductsToCome().some(({ product }) => product === 'vantu_credit_builder');
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const [readApplication] = useLazyGetCreditBuilderApplicationQuery();
  const [sendApplication] = useCreditBuilderCommandApplyMutation();
  const { run, isBusy } = useCreditBuilderStep({
    loadingText: templateTs1('creditBuilderLookingText'),
  });
  const apply = () =>
    run(async () => {
      const application = await readApplication({ userId }).unwrap();
      // The account that came of it may be closed by now.
      const isUsedUp =
        application.state === CreditBuilderState.Accepted && hasHadAccount && !isOnItsWay;
      if (isOpen(application) && !isUsedUp) return true;
      const { error } = await sendApplication({ user_id: userId, attribution: getUtms() });
      return !error;
    });
  return { apply, isBusy };
}

/** Links lead here whoever follows them; who has such an account is led to it. */
function useSkipForOwner() {
  const navigation = useNavigation();
  const ids = useAppSelector(selectCreditBuilderIds) ?? '';
  // Who opens one here is welcomed.
  const [pocketIds] = useState(ids);
  const { data = [] } = useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  const isOwner = data.some((pocket) => pocket.credit_builder_loan_terms?.loan_status === 'ACTIVE');
  const skip = useEffectEvent(() => landOn(navigation, CREDIT_BUILDER_LANDING));
  useEffect(() => {
    if (isOwner) skip();
  }, [isOwner]);
}
