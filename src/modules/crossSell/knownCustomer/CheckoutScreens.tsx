import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useLoaderOnFocus } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOnCrossSellComplete } from '@/domain/crossSell/useOnCrossSellComplete';
import { exitFromCrossSellEcom } from '@/domain/onboarding/useExitOnboarding';
import './strings';
import '@/domain/onboarding/strings';

const TEST_ID = 'tamlo-application-stepup-speedbump-screen';

/** A shop's checkout is no place to prove who one is: says where that goes on. */
export function DDACrossSellEcomStepUpSpeedbumpScreen() {
  const navigation = useNavigation();
  return (
    <Confirmation
      icon="AccountSupport"
      product="Cash"
      title={templateTs1('tamloVantuCashApplicationStepUpSpeedbumpTitle')}
      footer={
        <Button
          color="productCash"
          analytics={['FormPrimaryActionButton', { form: TEST_ID }]}
          onPress={() => exitFromCrossSellEcom(navigation)}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('done')}
        </Button>
      }
      testID={TEST_ID}
    >
      <Text
        variant="body-s-regular"
        color="contentTertiary"
        textAlign="center"
        marginTop="m"
        marginBottom="xl"
      >
        {templateTs1('tamloVantuCashApplicationStepUpSpeedbumpSubtitle')}
      </Text>
      <Text variant="body-s-regular" color="contentTertiary" textAlign="center">
        {templateTs1('tamloVantuCashApplicationStepUpSpeedbumpSubtitle2')}
      </Text>
    </Confirmation>
  );
}

/** Covers the checkout until the approved account is there, and goes back to it. */
export function TamloDDACrossSellApplicationApprovedScreen() {
  const latestComplete = useLatestRef(useOnCrossSellComplete());
  useLoaderOnFocus({
    variant: 'opaque',
    loadingText: {
      title: templateTs1('onboardingApplicationSubmittedLoadingTitle'),
      subtitle: templateTs1('onboardingApplicationSubmittedLoadingSubtitle'),
    },
  });
  useFocusEffect(
    useCallback(() => {
      void latestComplete.current({ waitForEnrollments: true });
    }, [latestComplete]),
  );
  return null;
}
