import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { EditHomeAddressSearchTemplate } from '@/components/onboarding/EditHomeAddressSearchTemplate';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { selectApplicationPersonHomeAddress } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRecordVisitedPage } from '@/domain/onboarding/nextScreen/coreKyc';
import type { OnboardingRoutes } from '../../routes';
import { useStepColors } from '../useStepColors';
import { useMailToHomeAddress } from './useMailToHomeAddress';
import '../strings';

type HomeProps = NativeStackScreenProps<OnboardingRoutes, 'OnboardingHomeAddressSearchScreen'>;

export function OnboardingHomeAddressSearch({ navigation, route }: HomeProps) {
  const { productColor } = useStepColors();
  const { startTimeTracking } = useTimeTracker();
  const recordPage = useRecordVisitedPage(route.name);
  const goOn = (address: FormAddress) => {
    startTimeTracking('Continue', { eventContext: 'Onboarding' });
    recordPage();
    navigation.navigate('OnboardingEditHomeAddressScreen', { editMode: false, address });
  };
  return (
    <EditHomeAddressSearchTemplate
      handleContinue={goOn}
      title={templateTs1('onboardingHomeAddressSearchHeader')}
      label={templateTs1('addressSearchPlaceholder')}
      isHeaderVisible
      isProgressBarVisible
      isEditMode={route.params?.editMode}
      product={productColor}
    />
  );
}

type MailingProps = NativeStackScreenProps<
  OnboardingRoutes,
  'OnboardingMailingAddressSearchScreen'
>;

export function OnboardingMailingAddressSearch({ navigation, route }: MailingProps) {
  const { buttonColor, productColor } = useStepColors();
  const recordPage = useRecordVisitedPage(route.name);
  const homeAddress = useAppSelector(selectApplicationPersonHomeAddress);
  const [mailToHomeAddress, isSaving] = useMailToHomeAddress(route.name);
  const goOn = (address: FormAddress) => {
    recordPage();
    navigation.navigate('OnboardingEditMailingAddressScreen', { editMode: false, address });
  };
  return (
    <EditHomeAddressSearchTemplate
      handleContinue={goOn}
      title={templateTs1('onboardingMailingAddressSearchHeader')}
      label={templateTs1('addressSearchPlaceholder')}
      helperText={templateTs1('onboardingMailingAddressSearchHelper')}
      isHeaderVisible
      isProgressBarVisible
      product={productColor}
      footer={
        // Whoever comes back to an application begins here, and may want no second address.
        homeAddress ? (
          <Button
            variant="tertiary"
            color={buttonColor}
            loading={isSaving}
            analytics={['OnboardingMailToHomeAddressButton']}
            onPress={mailToHomeAddress}
            testID="mail-to-home-address-button"
          >
            {templateTs1('onboardingMailToHomeAddress')}
          </Button>
        ) : null
      }
      testID="mailing-address-search"
    />
  );
}
