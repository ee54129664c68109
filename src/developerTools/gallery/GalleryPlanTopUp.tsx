import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { Modal } from 'react-native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Layout } from 'vantu-ui/templates/Layout';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import type { GalleryGroupProps } from './galleryGroups';

type PlanRoutes = {
  Plans: undefined;
  Checkout: { plan: string; returningFromAddMoney?: boolean };
};
type Props<Name extends keyof PlanRoutes> = NativeStackScreenProps<PlanRoutes, Name>;

const Root = createNativeStackNavigator();

/** Opens adding money as the checkout of a phone plan does. Needs a customer who is signed in. */
export const GalleryPlanTopUp = ({ moveMoneyStack }: GalleryGroupProps) => (
  <Modal visible aria-label="Phone plan">
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Wireless" component={PlanStack} />
      <Root.Screen name="MoveMoney" component={moveMoneyStack} />
    </Root.Navigator>
  </Modal>
);

const Plan = createNativeStackNavigator<PlanRoutes>();

const PlanStack = () => (
  <Plan.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
    <Plan.Screen name="Plans" component={Plans} />
    <Plan.Screen name="Checkout" component={Checkout} />
  </Plan.Navigator>
);

const Plans = ({ navigation }: Props<'Plans'>) => (
  <Layout
    footer={
      <Button onPress={() => navigation.navigate('Checkout', { plan: 'Unlimited' })} testID="plan">
        Choose the Unlimited plan
      </Button>
    }
  />
);

/** As it comes out of a subtraction: a hair above $35.40. */
const MISSING = 45.2 - 9.8;

function Checkout({ navigation, route: { params } }: Props<'Checkout'>) {
  const addMoney = () =>
    navigation.getParent()?.navigate('MoveMoney', {
      screen: 'AddMoney',
      params: {
        product: 'Wireless',
        transferType: 'debit-card-to-pocket',
        wirelessAmountNeeded: MISSING,
        completionParams: { plan: params.plan },
      },
    });
  return (
    <Layout
      footer={
        <Button onPress={addMoney} testID="add-missing">
          Add what is missing
        </Button>
      }
    >
      <CopyHeader title="Opened with" subtitle={JSON.stringify(params)} testID="checkout" />
    </Layout>
  );
}
