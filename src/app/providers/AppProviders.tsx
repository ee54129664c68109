import { OverlayProvider } from 'vantu-ui/overlay/OverlayProvider';
import { AnalyticsProvider } from '@/core/analytics/AnalyticsProvider';
import { VGSProvider } from '@/core/cardData/VGSProvider';
import { FeatureFlagProvider } from '@/core/flags/FeatureFlagProvider';
import { IdentityVerificationStepUpProvider } from '@/core/identityCheck/IdentityVerificationStepUpProvider';
import { DeepLinkingProvider } from '@/core/links/DeepLinkingProvider';
import { BiometricsManagerProvider } from '@/core/managers/BiometricsManager';
import { PasscodeSignInManagerProvider } from '@/core/managers/PasscodeSignInManager';
import { SessionManagerProvider } from '@/core/managers/SessionManager';
import { UserManagerProvider } from '@/core/managers/UserManager';
import { PopoverProvider } from '@/core/popovers/popovers';
import { AuthStepUpProvider } from '@/modules/signIn/stepUp/AuthStepUpProvider';
import { AnimationProvider } from './AnimationProvider';
import { AppUIProvider } from './AppUIProvider';
import { AsyncStorageCacheProvider } from './AsyncStorageCacheProvider';
import { ContentfulProvider } from './ContentfulProvider';
import { ErrorModalProvider } from './ErrorModalProvider';
import {
  LateCelebrationProvider,
  LateLoaderProvider,
  LateSpeedBumpDialogProvider,
  LateSuccessModalProvider,
  LateToastProvider,
} from './lateProviders';
import { nestProviders } from './nestProviders';
import { SafeArea } from './SafeArea';
import { StatusBarProvider } from './StatusBarProvider';
import { StoreProvider } from './StoreProvider';

/** The services of which there is one for the whole app. Each may read those above it. */
export const AppProviders = nestProviders([
  StoreProvider,
  AsyncStorageCacheProvider,
  FeatureFlagProvider,
  AnimationProvider,
  ContentfulProvider,
  AnalyticsProvider,
  SafeArea,
  AppUIProvider,
  StatusBarProvider,
  OverlayProvider,
  PopoverProvider,
  LateCelebrationProvider,
  ErrorModalProvider,
  LateSpeedBumpDialogProvider,
  LateLoaderProvider,
  LateSuccessModalProvider,
  LateToastProvider,
  SessionManagerProvider,
  BiometricsManagerProvider,
  UserManagerProvider,
  PasscodeSignInManagerProvider,
  DeepLinkingProvider,
  IdentityVerificationStepUpProvider,
  AuthStepUpProvider,
  VGSProvider,
]);
