import { AppNavigationContainer } from '@/core/navigation/AppNavigationContainer';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { getLaunchArgument } from '@/core/settings/environment';
import { loadAfterWelcome } from './loadAfterWelcome';
import { AppProviders } from './providers/AppProviders';
import { ErrorBoundary } from './providers/ErrorBoundary';
import { lateComponent } from './providers/lateComponent';
import { Router } from './router/Router';
import { Startup } from './Startup';
import { SessionLoadingGuard } from './splash/SessionLoadingGuard';

const BackgroundWork = lateComponent(() =>
  loadAfterWelcome().then((module) => module.BackgroundWork),
);

const Gallery = lazyScreen(() => loadAfterWelcome().then((module) => module.loadGallery()));
const galleryGroup = getLaunchArgument('gallery');
const isGalleryWanted = galleryGroup !== undefined;

export const App = () => (
  <ErrorBoundary>
    <AppProviders>
      <Startup />
      <SessionLoadingGuard>
        <AppNavigationContainer>
          {isGalleryWanted ? <Gallery group={galleryGroup} /> : <Router />}
        </AppNavigationContainer>
        <BackgroundWork />
      </SessionLoadingGuard>
    </AppProviders>
  </ErrorBoundary>
);
