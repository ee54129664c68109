import { setUpTests } from 'react-native-reanimated';

setUpTests();

jest.mock('react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings');
