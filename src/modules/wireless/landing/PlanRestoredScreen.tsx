import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import './cancelStrings';

interface Props {
  navigation: WirelessNavigation;
  route: { params?: WirelessRoutes['PlanRestored'] };
}

const TEST_ID = 'PlanRestoredScreen';

export function PlanRestoredScreen({ navigation, route: { params } }: Props) {
  const endDate =
    toDateFormatInLocalTimezone(params?.endDate ?? '', 'st_month_sn_day_ln_year') ||
    templateTs1('wirelessPlanRestoredEndDatePlaceholder');
  return (
    <ModularInterstitial
      product="Wireless"
      backgroundColor="backgroundSecondary"
      Body={
        <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal="m" gap="m">
          <VANTUIcon
            name="GenericCheckCircle"
            size="huge"
            product="Wireless"
            testID={`${TEST_ID}-icon-check`}
          />
          <Text
            accessibilityRole="header"
            variant="title-xxl-bold-corvel"
            color="contentPrimary"
            textAlign="center"
          >
            {templateTs1('wirelessPlanRestoredTitle')}
          </Text>
          <Text variant="title-m-regular" color="contentPrimary" textAlign="center">
            {templateTs1('wirelessPlanRestoredSubtitle', { endDate })}
          </Text>
        </Box>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={() => navigation.popTo('WirelessLanding')}
            analytics={['WirelessPlanRestoredDoneButton']}
            testID={`${TEST_ID}-done-button`}
          >
            {templateTs1('wirelessPlanRestoredDoneButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
