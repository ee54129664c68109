import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import {
  baseNavigationHeaderOptions,
  type HeaderRendererProps,
  renderNavigationHeader,
} from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { TamloAboutScreen } from './outcome/TamloAboutScreen';
import type { TamloQRScreens } from './routes';
import { TamloScreen } from './TamloScreen';
import './strings';

const Stack = createNativeStackNavigator<TamloQRScreens>();

/** Registers are for phones: partners' pages have no camera to hold up to one. */
export function TamloQRStack() {
  if (isWeb()) return null;
  return (
    <Stack.Navigator
      screenOptions={{
        title: templateTs1('wallet'),
        presentation: 'containedModal',
        header: baseNavigationHeaderOptions,
      }}
    >
      <Stack.Screen
        name="PayWithVANTUScreen"
        component={TamloScreen}
        options={{ header: renderPayHeader }}
      />
      <Stack.Screen name="PayWithVANTUAboutScreen" component={TamloAboutScreen} />
    </Stack.Navigator>
  );
}

function renderPayHeader({ navigation, route, options }: HeaderRendererProps) {
  const { isModal = true } = (route.params ?? {}) as NonNullable<
    TamloQRScreens['PayWithVANTUScreen']
  >;
  return renderNavigationHeader({
    title: options.title,
    canGoBack: !isModal,
    goBack: navigation.goBack,
    headerRight: createNavigationCloseButton({ navigation, navigationAction: 'go-to-parent' }),
    hideVantuLogo: true,
  });
}
