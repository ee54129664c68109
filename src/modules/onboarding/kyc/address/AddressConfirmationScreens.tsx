import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { OnboardingPage } from '@/components/onboarding/OnboardingPage';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { forgetPagesAhead, moveVisitedPagesPositionBack } from '@/core/onboarding/onboardingSlice';
import type { AddressType } from '@/core/profile/types';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRecordVisitedPage } from '@/domain/onboarding/nextScreen/coreKyc';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import type { OnboardingRoutes } from '../../routes';
import { useNextStep } from '../useNextStep';
import { useStepColors } from '../useStepColors';
import { useApplicationAddress } from './useApplicationAddress';
import { useMailToHomeAddress } from './useMailToHomeAddress';
import '../strings';
import '@/components/onboarding/strings';

type HomeProps = NativeStackScreenProps<OnboardingRoutes, 'HomeAddressConfirmationScreen'>;

/** Mail goes to the home address unless the applicant wants it elsewhere. */
export function HomeAddressConfirmationScreen({ navigation, route }: HomeProps) {
  const { buttonColor } = useStepColors();
  const recordPage = useRecordVisitedPage(route.name);
  const [mailToHomeAddress, isSaving] = useMailToHomeAddress(route.name);
  const dispatch = useAppDispatch();
  const chooseAnother = () => {
    dispatch(forgetPagesAhead());
    recordPage();
    navigation.navigate('OnboardingMailingAddressSearchScreen');
  };
  return (
    <AddressConfirmation
      type="HOME"
      title={templateTs1('onboardingHomeAddressConfirmationHeader')}
      subtitle={templateTs1('onboardingHomeAddressConfirmationSubheader')}
      label={templateTs1('onboardingReviewHomeAddressHeader')}
      onEdit={useBackToForm('OnboardingEditHomeAddressScreen')}
      onContinue={mailToHomeAddress}
      isSaving={isSaving}
      testID="home-address-confirmation"
    >
      <Button
        variant="tertiary"
        color={buttonColor}
        disabled={isSaving}
        analytics={['OnboardingDifferentMailingAddressButton']}
        onPress={chooseAnother}
        testID="different-mailing-address-button"
      >
        {templateTs1('onboardingDifferentMailingAddress')}
      </Button>
    </AddressConfirmation>
  );
}

type MailingProps = NativeStackScreenProps<OnboardingRoutes, 'MailingAddressConfirmationScreen'>;

export function MailingAddressConfirmationScreen({ route }: MailingProps) {
  const openNextStep = useNextStep({ currPage: route.name });
  return (
    <AddressConfirmation
      type="MAILING"
      title={templateTs1('onboardingMailingAddressConfirmationHeader')}
      label={templateTs1('onboardingReviewMailingAddressHeader')}
      onEdit={useBackToForm('OnboardingEditMailingAddressScreen')}
      onContinue={() => openNextStep()}
      testID="mailing-address-confirmation"
    />
  );
}

/** The form is the page before, and the history of visited pages says so too. */
function useBackToForm(name: keyof OnboardingRoutes) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(moveVisitedPagesPositionBack());
    openOnboardingRoute(navigation, { name });
  };
}

interface Props {
  type: AddressType;
  title: string;
  subtitle?: string;
  label: string;
  onEdit: () => void;
  onContinue: () => void;
  isSaving?: boolean;
  /** Another way on. */
  children?: ReactNode;
  testID: string;
}

function AddressConfirmation(props: Props) {
  const { type, title, subtitle, label, onEdit, onContinue, isSaving, children, testID } = props;
  const { buttonColor, productColor } = useStepColors();
  return (
    <OnboardingPage
      title={title}
      subtitle={subtitle}
      footer={
        <>
          <Button
            color={buttonColor}
            loading={isSaving}
            analytics={['OnboardingAddressConfirmationButton']}
            onPress={onContinue}
            testID={`${testID}-button`}
          >
            {templateTs1('continue')}
          </Button>
          {children}
        </>
      }
      testID={testID}
    >
      <Card borderWidth={1}>
        <ConfirmAddressCell
          header={label}
          address={useApplicationAddress(type)}
          pressableText={templateTs1('onboardingReviewEditLink')}
          onPress={onEdit}
          product={productColor}
          testID={`${testID}-address`}
        />
      </Card>
    </OnboardingPage>
  );
}
