import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import { WelcomeScreen } from '../WelcomeScreen';
import './gigsStrings';

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['WelcomePortingNumber'] };
}

export const WelcomePortingNumberScreen = ({ navigation, route: { params } }: Props) => (
  <WelcomeScreen
    title={templateTs1('wirelessWelcomePortingNumberHeader')}
    subtitle={templateTs1('wirelessWelcomePortingNumberSubheader')}
    buttonText={templateTs1('wirelessWelcomePortingNumberSubmitButton')}
    onPress={() => navigation.navigate('GigsPrimer', { currentCarrier: params.currentCarrier })}
  />
);
