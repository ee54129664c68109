import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import {
  OnboardingValuePropRow,
  valuePropOf,
} from '@/components/onboarding/decisionPages/OnboardingValuePropRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getBankProviderText } from '@/domain/onboarding/getPartnerBankLabel';
import type { OnboardingRoutes } from '../routes';
import { ActivateCardPage } from './ActivateCardPage';
import './strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'OnboardingActivateCardLanding'>;

/** Where the link on the card's wrapping leads. */
export const OnboardingActivateCardLanding = ({ navigation }: Props) => (
  <ActivateCardPage
    title={templateTs1('jhookLandingTitle')}
    titleTestID="onboarding-activate-card-landing-title"
    content={
      <Box marginTop="xl">
        <OnboardingValuePropRow
          valueProps={[
            valuePropOf('CardCard', templateTs1('jhookLandingRegisterCardValueProp'), 'cardIcon'),
            valuePropOf(
              'GenericShieldLock',
              templateTs1('jhookLandingVerifyIdentityValueProp'),
              'secureIcon',
            ),
            valuePropOf('AccountProfile', templateTs1('jhookLandingCreateAccount'), 'accountIcon'),
          ]}
        />
      </Box>
    }
    disclaimer={getBankProviderText()}
    button={{
      children: templateTs1('getStarted'),
      onPress: () =>
        navigation.replace('StartPhonePasswordlessOnboardingScreen', { phoneNumber: '' }),
      testID: 'get-started-button',
    }}
  />
);
