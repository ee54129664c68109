import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import { useStartPhonePasswordless } from '@/domain/onboarding/signUp/useStartPhonePasswordless';
import { productTemplateColors } from '../productTemplateColors';
import { useAuthForOnboardingContext } from './AuthForOnboardingProvider';
import { NewToVantuButton } from './NewToVantuButton';
import type { AuthForOnboardingRoutes } from './routes';
import './strings';

type Props = NativeStackScreenProps<
  AuthForOnboardingRoutes,
  'OnboardingExistingAuthProfileInterstitial'
>;

/** Greets whoever has the account under the phone number, who may not be the one who signs up. */
export function OnboardingExistingAuthProfileInterstitialScreen({ route, navigation }: Props) {
  const { hasPasscode, hasSsnIdentity } = route.params;
  const context = useAuthForOnboardingContext();
  const { onExistingUserEnteredNonPasscodeSecondFactor } = context.getOnboardingCallbacks();
  const displayName = context.getExistingAuthProfileDisplayName();
  const { product, productColor, ...colors } = productTemplateColors(
    context.getAuthForOnboardingProductType(),
  );
  const { startOverAsNew, showError } = useStartOverAsNew();
  const goOnWithoutProof = useAsyncLoader(() => onExistingUserEnteredNonPasscodeSecondFactor());

  const goOn = () => {
    if (hasPasscode) navigation.navigate('OnboardingExistingAuthProfileWithPasscode');
    else if (hasSsnIdentity) navigation.navigate('OnboardingExistingAuthProfileNoPasscode');
    else goOnWithoutProof().catch(showError);
  };
  return (
    <LowContentInterstitialTemplate
      {...colors}
      title={
        displayName
          ? templateTs1('onboardingExistingProfileTitle', { name: displayName })
          : templateTs1('onboardingExistingProfileTitleWithoutName')
      }
      subtitle={templateTs1('onboardingExistingProfileSubtitle')}
      backgroundColor="backgroundPrimary"
      onContinue={null}
      customFooter={
        <>
          <Button
            color={colors.buttonPrimaryColor}
            analytics={['OnboardingExistingAuthProfileContinueButton']}
            onPress={goOn}
            testID="existing-auth-profile-continue"
          >
            {templateTs1('onboardingExistingProfileButton')}
          </Button>
          <NewToVantuButton
            product={product}
            onDisassociateSuccess={startOverAsNew}
            onDisassociateError={() =>
              context.logger.error(
                'Failed to disassociate phone number in Existing Account Dissociation flow',
              )
            }
          />
        </>
      }
      testID="existing-auth-profile"
    />
  );
}

/** Proves the phone number anew, now that it is free. */
function useStartOverAsNew() {
  const { logger, getAuthForOnboardingProductType } = useAuthForOnboardingContext();
  const phoneNumber = useAppSelector(selectLoginPhoneNumber);
  const startPhonePasswordless = useStartPhonePasswordless();
  const resetNavigation = useResetNavigation();
  const dispatch = useAppDispatch();
  const showError = () => void dispatch(showErrorModal());

  const startOverAsNew = async () => {
    try {
      await startPhonePasswordless({ phoneNumber });
      const params = { phoneNumber, productType: getAuthForOnboardingProductType() };
      resetNavigation({
        keepHistoryBefore: 'OnboardingExistingAuthProfileInterstitial',
        newRoutes: [{ name: 'OnboardingCompletePasswordless', params }],
      });
    } catch (error) {
      logger.error('Onboarding start passwordless flow failed', { team_tag: 'SOAP', error });
      showError();
    }
  };
  return { startOverAsNew, showError };
}
