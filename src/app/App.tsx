import { AppNavigationContainer } from '@/core/navigation/AppNavigationContainer';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { getLaunchArgument } from '@/core/settings/launchArguments';
import { AppProviders } from './providers/AppProviders';
import { ErrorBoundary } from './providers/ErrorBoundary';
import { lateComponent } from './providers/lateComponent';
import { Router } from './router/Router';
import { SessionLoadingGuard } from './splash/SessionLoadingGuard';
import { Startup } from './startup/Startup';

const BackgroundWork = lateComponent(() =>
  import('./router/BackgroundWork').then((module) => module.BackgroundWork),
);

/** Opens the design system's gallery instead of the app; builds for customers can't be told to. */
const galleryGroup = getLaunchArgument('gallery');

const GalleryScreen = lazyScreen(() =>
  import('@/modules/developerTools/gallery/GalleryScreen').then((module) => module.GalleryScreen),
);

export const App = () => (
  <ErrorBoundary>
    <AppProviders>
      <Startup />
      <SessionLoadingGuard>
        <AppNavigationContainer>
          {galleryGroup === undefined ? <Router /> : <GalleryScreen group={galleryGroup} />}
        </AppNavigationContainer>
        <BackgroundWork />
      </SessionLoadingGuard>
    </AppProviders>
  </ErrorBoundary>
);
