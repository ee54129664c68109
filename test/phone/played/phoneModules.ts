import { note } from './host.ts';

/** What the app asks for and does without. */
const ABSENT = [
  // React Native's and Expo's, of other systems or for developers.
  'AccessibilityManager',
  'EXDevLauncher',
  'ExpoFontUtils',
  'ExpoGo',
  'ExpoObserve',
  'ExpoTopicSubscriptionModule',
  'ExpoUpdates',
  'FrameRateLogger',
  'LinkingManager',
  'NativeModulesProxy',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
  'RNEdgeToEdge',
  // Partners', which no build here has.
  'AddCreditCardToWalletModule',
  'RNBranch',
  'BlinkCardModule',
  'DigitalWalletModule',
  'ESimModule',
  'GooglePayModule',
  'IdentityCheck',
  'KnotModule',
  'Messaging',
  'MiSnapModule',
  'RnSigmaDevice',
  'VGSCollector',
  'VGSHaldenCollector',
  'VGSShowManager',
  'VGSTokensCollector',
];

/** The modules that the phone has; that another one is asked for is told, so that it can be played, too. */
export const phoneModules = (modules: Record<string, unknown>) =>
  new Proxy(modules, {
    get(_, name) {
      if (typeof name === 'string' && !(name in modules) && !ABSENT.includes(name))
        note('missing module', name);
      return Reflect.get(modules, name) ?? null;
    },
  });
