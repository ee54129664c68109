import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { PrimaryButton, TertiaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LoanEnding } from '@/components/posLoan/ending/LoanEnding';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLazyGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectLoanHeld } from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import { useDecisionWave } from '../useDecisionWave';
import '@/components/posLoan/ending/strings';
import './strings';

type Props = NativeStackScreenProps<
  PosLoanOnboardingScreens,
  'PosLoanOnboardingPendingDecisionScreen'
>;

const TEST_ID = 'pos-loan-onboarding-pending-decision';

/** By what the shopper has. */
const WORDS = {
  none: ['posLoanPendingDecisionTitle', 'posLoanPendingDecisionText'],
  maybe: ['posLoanInDoubtTitle', 'posLoanInDoubtText'],
  loan: ['posLoanOnboardingSystemErrorTitle', 'posLoanOnboardingSystemErrorHasLoan'],
} as const;

/** Waits for the lender's decision, or to learn how a loan stands that was taken. Its words show only once that failed. */
export function PosLoanOnboardingPendingDecisionScreen({ route }: Props) {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const [getPosLoan] = useLazyGetPosLoanQuery();
  const untilDecided = useDecisionWave({ onlyAsks: true });
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const wait = () =>
    untilDecided(async () => {
      const { application } = await getPosLoan({ posLoanId: getPosLoanId() ?? '' }).unwrap();
      return application;
    });
  const latest = useLatestRef(wait);
  const hasWaited = route.params?.hasWaited === true;
  useFocusEffect(
    useCallback(() => {
      if (!hasWaited) void latest.current();
    }, [hasWaited, latest]),
  );
  const [title, text] = WORDS[useAppSelector(selectLoanHeld)];
  return (
    <LoanEnding title={templateTs1(title)} texts={[templateTs1(text)]} testID={TEST_ID}>
      <PrimaryButton
        analytics={['PosLoanOnboardingPendingDecisionCheck']}
        onPress={() => void wait()}
        testID={TEST_ID}
      >
        {templateTs1('posLoanPendingDecisionCheck')}
      </PrimaryButton>
      <TertiaryButton
        analytics={['PosLoanOnboardingPendingDecisionClose']}
        onPress={() => exitOnboarding()}
        testID={TEST_ID}
      >
        {templateTs1('tamloBackToGrovaneButton')}
      </TertiaryButton>
    </LoanEnding>
  );
}
