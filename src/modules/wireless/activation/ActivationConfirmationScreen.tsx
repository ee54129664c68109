import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import './strings';

const TEST_ID = 'wireless-confirm-activation';

export const ActivationConfirmationScreen = ({
  navigation,
}: {
  navigation: WirelessNavigation;
}) => (
  <ModularInterstitial
    product="Wireless"
    backgroundColor="backgroundSecondary"
    Body={
      <Box flex={1} alignItems="center" justifyContent="center">
        <VANTUIcon
          name="GenericCheckCircle"
          size="huge"
          product="Wireless"
          testID={`${TEST_ID}-success-icon`}
        />
        <Headline
          size="large"
          title={templateTs1('wirelessActivationConfirmationTitle')}
          testID={`${TEST_ID}-title`}
        />
      </Box>
    }
    Footer={
      <ButtonsContainer>
        <PrimaryButton
          onPress={() => navigation.reset({ index: 0, routes: [{ name: 'WirelessLanding' }] })}
          analytics={['WirelessConfirmActivationCheckOutPlan']}
          testID={`${TEST_ID}-check-out-plan-button`}
        >
          {templateTs1('wirelessActivationConfirmationCheckOutPlanButton')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={`${TEST_ID}-screen`}
  />
);
