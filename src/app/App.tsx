import { AppNavigationContainer } from '@/core/navigation/AppNavigationContainer';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { getLaunchArgument } from '@/core/settings/environment';
import { AppProviders } from './providers/AppProviders';
import { ErrorBoundary } from './providers/ErrorBoundary';
import { lateComponent } from './providers/lateComponent';
import { Router } from './router/Router';
import { Startup } from './Startup';
import { SessionLoadingGuard } from './splash/SessionLoadingGuard';

const BackgroundWork = lateComponent(() =>
  import('./router/BackgroundWork').then((module) => module.BackgroundWork),
);

/** The condition is written out, because the bundler then leaves the gallery out of what customers get. */
const Gallery =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'staging'
    ? lazyScreen(() => import('./Gallery').then((module) => module.Gallery))
    : undefined;
const galleryGroup = getLaunchArgument('gallery');
const isGalleryWanted = galleryGroup !== undefined;

export const App = () => (
  <ErrorBoundary>
    <AppProviders>
      <Startup />
      <SessionLoadingGuard>
        <AppNavigationContainer>
          {Gallery && isGalleryWanted ? <Gallery group={galleryGroup} /> : <Router />}
        </AppNavigationContainer>
        <BackgroundWork />
      </SessionLoadingGuard>
    </AppProviders>
  </ErrorBoundary>
);
