import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { PasscodeChoicePage } from '@/components/codeEntry/passcode/PasscodeChoicePage';
import { use2StepSetAuth0PasscodeForm } from '@/components/codeEntry/passcode/use2StepSetAuth0PasscodeForm';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useLoader } from '@/core/loader/useLoader';
import { useHoldSwipe } from '@/core/navigation/useHoldSwipe';
import type { Session } from '@/core/session/types';
import { explainEndedSession } from '@/core/signIn/leaveSession';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import './strings';

interface Props {
  onSetPasscodeSuccess: (session: Session) => unknown;
  /** Shows how far the product's onboarding has come. */
  HeaderTitle?: ComponentType;
  testIDBase: string;
  showWalletDealsBanner?: boolean;
}

/** The last step of most sign-ups. Each product says where it leads. */
export function SetPasscodeInOnboardingBaseScreen(props: Props) {
  const { HeaderTitle, testIDBase, showWalletDealsBanner = false, onSetPasscodeSuccess } = props;
  const dispatch = useAppDispatch();
  const { exitOnboarding } = useExitOnboarding();
  const { choice, lockedAccountModal } = use2StepSetAuth0PasscodeForm({
    onSuccess: onSetPasscodeSuccess,
    onError() {
      dispatch(showErrorModal(explainEndedSession()));
      exitOnboarding();
    },
  });
  const isConfirming = choice.step === 'CONFIRM';
  const resetForm = useLatestRef(choice.resetForm);
  const navigation = useNavigation();

  useLayoutEffect(() => {
    const header = () =>
      renderNavigationHeader({
        hideVantuLogo: true,
        headerTitle: HeaderTitle && (() => <HeaderTitle />),
        isFlowTitle: true,
        canGoBack: isConfirming,
        goBack: () => resetForm.current(),
        backgroundColor: 'backgroundSecondary',
        showDeals: showWalletDealsBanner,
      });
    navigation.setOptions({ header, headerShown: true });
  }, [navigation, HeaderTitle, isConfirming, showWalletDealsBanner, resetForm]);
  useBackPress(useIsFocused() && isConfirming, choice.resetForm);
  useHoldSwipe(isConfirming);
  const isSaving = choice.isSubmitting && isConfirming;
  useLoader({ isLoading: isSaving, variant: 'opaque', loadingText: useLateText(isSaving) });

  return (
    <PasscodeChoicePage
      choice={choice}
      lockedAccountModal={lockedAccountModal}
      backgroundColor="backgroundSecondary"
      testIDs={{
        page: `${testIDBase}-set-passcode-screen`,
        title: `${testIDBase}-set-passcode-title`,
        input: `${testIDBase}-set-passcode-input`,
      }}
    />
  );
}

/** The passcode is saved at once. What takes longer is the new account, which the product's own page waits for. */
function useLateText(isSaving: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isSaving) return;
    const timer = setTimeout(() => setIsLate(true), 3 * ONE_SEC_IN_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isSaving]);
  return isLate
    ? {
        title: templateTs1('onboardingAccountOpeningTitle'),
        subtitle: templateTs1('onboardingAccountOpeningSubtitle'),
      }
    : undefined;
}
