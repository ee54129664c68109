import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { makeStack } from '@/core/navigation/makeStack';
import { useBankingFeaturesQuery } from '@/domain/bankingUser/useBankingFeaturesQuery';
import { DebitCardStack } from '@/modules/bankLinking/debitCard/DebitCardStack';
import { DebitOCTDetailStack } from '@/modules/bankLinking/debitCard/DebitOCTDetailStack';
import { CardSwitcherStack } from '@/modules/cardSwitcher/CardSwitcherStack';
import { CreditCardStack } from '@/modules/creditCard/CreditCardStack';
import type { MailACheckRoutes } from '@/modules/mailACheck/routes';
import { mailACheckScreens } from '@/modules/mailACheck/screens';
import { PointsStack } from '@/modules/points/PointsStack';
import { GalleryPage } from './GalleryPage';

const Root = createNativeStackNavigator();
const MailACheckStack = makeStack<MailACheckRoutes>(mailACheckScreens);

/** Pages to which nothing leads yet. They need a customer who is signed in. */
export const GalleryPagesToCome = () => (
  <GalleryPage label="Pages to come">
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="List" component={List} />
      <Root.Screen name="MoveMoney" component={MailACheckStack} />
      <Root.Screen name="DebitOCTDetail" component={DebitOCTDetailStack} />
      <Root.Screen name="DebitCard" component={DebitCardStack} />
      <Root.Screen name="CreditCardStack" component={CreditCardStack} />
      <Root.Screen name="CardSwitcher" component={CardSwitcherStack} />
      <Root.Screen name="Points" component={PointsStack} />
    </Root.Navigator>
  </GalleryPage>
);

function List() {
  const { navigate } = useNavigation();
  useBankingFeaturesQuery();
  return (
    <ScrollLayout>
      <Button onPress={() => navigate('MoveMoney', { screen: 'MailACheckAmount' })}>
        Check amount
      </Button>
      <Button
        onPress={() =>
          navigate('DebitOCTDetail', {
            screen: 'DebitOCTAddDebitCardInfo',
            params: { transferType: 'debit-card-to-pocket' },
          })
        }
      >
        Instant transfers
      </Button>
      <Button
        onPress={() =>
          navigate('CreditCardStack', { screen: 'CreditCardActivateCardViaActivationCode' })
        }
      >
        Activation code
      </Button>
      <Button onPress={() => navigate('Points', { screen: 'DoublePointsInterstitial' })}>
        Double points
      </Button>
    </ScrollLayout>
  );
}
