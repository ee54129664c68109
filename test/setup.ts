import { setUpTests } from 'react-native-reanimated';
// What Node.js has and phones lack would otherwise be missed by customers only.
import './phone/played/lacks';

setUpTests();

jest.mock('react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings');

// Modules whose phone part doesn't exist in tests, in the form their makers give for tests.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// The encrypted storage lies in the plain one, so that a test empties both at once.
jest.mock('expo-secure-store', () => {
  const storage = require('@react-native-async-storage/async-storage');
  return {
    getItemAsync: (name: string) => storage.getItem(name),
    setItemAsync: (name: string, value: string) => storage.setItem(name, value),
    deleteItemAsync: (name: string) => storage.removeItem(name),
  };
});
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
}));
jest.mock('react-native-teleport', () => require('react-native-teleport/jest'));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('react-native-launch-arguments', () => ({ LaunchArguments: { value: () => ({}) } }));

// The app's own log lines would bury what a failing test has to say.
jest.spyOn(console, 'log').mockImplementation(() => undefined);
