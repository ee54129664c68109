import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { TamloWalletEcomLogo } from '@/core/header/productTitles';
import type { WalletEcomRoutes } from './routes';
import { useLeaveCheckout } from './useLeaveCheckout';
import { WalletEcomAddCard } from './WalletEcomAddCard';
import { WalletEcomScreen } from './WalletEcomScreen';

const Stack = createNativeStackNavigator<WalletEcomRoutes>();

/** The wallet inside a partner's checkout. */
export function WalletEcomStack() {
  const { leave } = useLeaveCheckout();
  const header = ({ navigation, back }: HeaderRendererProps) =>
    renderNavigationHeader({
      hideVantuLogo: true,
      headerTitle: TamloWalletEcomLogo,
      canGoBack: back !== undefined,
      goBack: navigation.goBack,
      headerRight: createNavigationCloseButton({
        onPress: leave,
        analytics: ['WalletEcomCloseButton'],
      }),
    });
  return (
    <Stack.Navigator screenOptions={{ header, orientation: 'portrait' }}>
      <Stack.Screen name="WalletEcomScreen" component={WalletEcomScreen} />
      <Stack.Screen name="WalletEcomAddCard" component={WalletEcomAddCard} />
    </Stack.Navigator>
  );
}
