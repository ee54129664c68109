import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import { WelcomeScreen } from '../WelcomeScreen';
import { AnimatedColorText } from './AnimatedColorText';
import './strings';

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['WelcomeNewNumber'] };
}

export const WelcomeNewNumberScreen = ({ navigation, route: { params } }: Props) => (
  <WelcomeScreen
    // The carrier may take a while to give one.
    title={templateTs1(
      params.newPhoneNumber
        ? 'wirelessWelcomeNewNumberHeader'
        : 'wirelessWelcomeNumberToComeHeader',
    )}
    newNumber={
      params.newPhoneNumber && (
        <AnimatedColorText
          initialColor="contentPrimary"
          finalColor="productWirelessPrimary"
          animationDuration={300}
          animationDelay={100}
        >
          {formatPhoneNumberForDisplay(params.newPhoneNumber)}
        </AnimatedColorText>
      )
    }
    subtitle={templateTs1('wirelessWelcomeNewNumberSubheader')}
    buttonText={templateTs1('wirelessWelcomeNewNumberSubmitButton')}
    onPress={() => navigation.navigate('ActivationGuide')}
  />
);
